#include "spelling/games/staticwords/StaticWordsBackgroundSpriteComponent.h"

namespace spelling {

void StaticWordsBackgroundSpriteComponent::setupBackgroundSpriteComponent(common::SpriteRipper* spriteRipper,
                                                                          std::string_view frameName) {
  setupStaticSpriteComponent(spriteRipper, frameName);
  const auto second = stage::make<stage::Bitmap>(bitmapSkin()->buffer(), true);
  second->setX(skinWidth());
  addChild(second);
  scaledXVelocity_ = std::max(1.0, std::round(DEFAULT_X_VELOCITY * scaleAmount()));
}

void StaticWordsBackgroundSpriteComponent::animateMe() {
  if (!enabled()) return;
  // The second one has come to the place of the first.
  setX(x() - scaledXVelocity_ <= -skinWidth() ? 0 : x() - scaledXVelocity_);
}

}  // namespace spelling
