#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace common {

void StaticSpriteComponent::setupStaticSpriteComponent(SpriteRipper* spriteRipper, std::string_view frameName,
                                                       const std::optional<stage::Point>& point) {
  setupMe(spriteRipper);
  setupFrameName(frameName);
  if (point) setPosition(*point);
  setTakesInput(false);
}

void StaticSpriteComponent::setupFrameName(std::string_view frameName) {
  frameName_ = frameName;
  updateSkin();
}

void StaticSpriteComponent::updateSkin() {
  if (!spriteRipper()) return;
  if (const auto frame = spriteRipper()->getFrameObjectByLabel(frameName_)) showFrame(*frame);
}

}  // namespace common
