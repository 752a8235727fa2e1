#pragma once

#include "stage/physics/Body.h"

namespace blockstack {

// Builds the body of each shape of block, with its centre of mass on the origin.
struct BlockBodies {
  using Builder = stage::Ref<stage::Body> (*)(const stage::Material& material);

  static stage::Ref<stage::Body> sq(const stage::Material& material);
  static stage::Ref<stage::Body> rect(const stage::Material& material);
  static stage::Ref<stage::Body> u(const stage::Material& material);
  static stage::Ref<stage::Body> o(const stage::Material& material);
  static stage::Ref<stage::Body> l(const stage::Material& material);
  static stage::Ref<stage::Body> cr(const stage::Material& material);
};

}  // namespace blockstack
