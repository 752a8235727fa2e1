#include "launcher/menu/PlanetComponent.h"

#include "stage/display/Frames.h"

namespace launcher {

namespace {

constexpr double DEGREES_PER_STEP = 0.2;

}  // namespace

void PlanetComponent::setupPlanetComponent(common::SpriteRipper* spriteRipper, std::string_view frameName) {
  setupStaticSpriteComponent(spriteRipper, frameName, stage::Point());
  if (bitmapSkin()->buffer()) bitmapSkin()->buffer()->keepPixels();
  setRotation(0);
  isAnimated = true;
}

void PlanetComponent::animateMe() {
  if (allowedToRotate_ && stage::Frames::instance().isForSlowMotion())
    setRotation(rotation() + DEGREES_PER_STEP);
}

}  // namespace launcher
