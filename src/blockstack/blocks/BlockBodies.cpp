#include "blockstack/blocks/BlockBodies.h"

namespace blockstack {

using stage::Body;
using stage::Material;
using stage::Ref;

namespace {

Ref<Body> build(const Material& material, std::initializer_list<stage::Rectangle> parts) {
  const auto body = stage::make<Body>();
  for (const stage::Rectangle& part : parts) {
    const auto shape = stage::Shape::rectangle(part);
    shape->setMaterial(material);
    body->add(shape);
  }
  body->centreShapes();
  return body;
}

}  // namespace

Ref<Body> BlockBodies::sq(const Material& material) { return build(material, {{0, 0, 30, 30}}); }
Ref<Body> BlockBodies::rect(const Material& material) { return build(material, {{0, 0, 30, 90}}); }
Ref<Body> BlockBodies::u(const Material& material) {
  return build(material, {{0, 0, 60, 30}, {30, 30, 30, 30}, {0, 60, 60, 30}});
}
Ref<Body> BlockBodies::o(const Material& material) { return build(material, {{0, 0, 90, 90}}); }
Ref<Body> BlockBodies::l(const Material& material) {
  return build(material, {{30, 0, 30, 30}, {0, 30, 60, 30}});
}
Ref<Body> BlockBodies::cr(const Material& material) {
  return build(material, {{30, 0, 30, 30}, {0, 30, 90, 30}, {30, 60, 30, 30}});
}

}  // namespace blockstack
