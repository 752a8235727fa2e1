#pragma once

#include "stage/physics/Material.h"

namespace blockstack {

// What the blocks are made of. They look and sound different, but stack alike.
struct BlockMaterials {
  static constexpr stage::Material rubber{
      .elasticity = -1, .dynamicFriction = 50, .staticFriction = 50, .density = 20};
  static constexpr stage::Material stone = rubber;
  static constexpr stage::Material ice = rubber;
  static constexpr stage::Material metal = rubber;
  static constexpr stage::Material wood = rubber;
  static constexpr stage::Material sticky = rubber;
};

}  // namespace blockstack
