#include "app1/launcher/view/components/menus/PlanetComponent.h"

namespace launcher {

namespace {

// The whole screen is drawn anew for each step, and half as many look as smooth at this speed.
constexpr int FRAMES_PER_STEP = 2;
constexpr double DEGREES_PER_STEP = 0.2;

}  // namespace

void PlanetComponent::setupPlanetComponent(common::SpriteRipper* spriteRipper, std::string_view frameName) {
  setupStaticSpriteComponent(spriteRipper, frameName, stage::Point());
  setRotation(0);
  isAnimated = true;
}

void PlanetComponent::animateMe() {
  if (allowedToRotate_ && ++frames_ % FRAMES_PER_STEP == 0) setRotation(rotation() + DEGREES_PER_STEP);
}

}  // namespace launcher
