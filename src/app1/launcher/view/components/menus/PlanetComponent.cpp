#include "app1/launcher/view/components/menus/PlanetComponent.h"

namespace launcher {

namespace {

constexpr double DEGREES_PER_FRAME = 0.1;

}  // namespace

void PlanetComponent::setupPlanetComponent(common::SpriteRipper* spriteRipper, std::string_view frameName) {
  setupStaticSpriteComponent(spriteRipper, frameName, stage::Point());
  setRotation(0);
  isAnimated = true;
}

void PlanetComponent::animateMe() {
  if (allowedToRotate_) setRotation(rotation() + DEGREES_PER_FRAME);
}

}  // namespace launcher
