#include "common/widgets/pictures/TrophySpriteComponent.h"

namespace common {

void TrophySpriteComponent::setupTrophySpriteComponent(SpriteRipper* spriteRipper, int award,
                                                       const std::optional<stage::Point>& pos,
                                                       std::string_view sequenceName) {
  setupAnimatedSpriteComponent(spriteRipper, sequenceName, pos);
  replaceBitmapData(nullptr);
  overrideCurAnimFrame(award);
}

}  // namespace common
