#pragma once

#include "common/render/AnimatedSpriteComponent.h"

namespace common {

// One trophy of a sequence of trophies; it stays as it is.
class TrophySpriteComponent : public AnimatedSpriteComponent {
 public:
  static constexpr const char* TROPHY_ASSET_SEQ = "TrophyAssetSeq";

  // The award is a frame of TrophyAssignmentTool.
  void setupTrophySpriteComponent(SpriteRipper* spriteRipper, int award,
                                  const std::optional<stage::Point>& pos = {},
                                  std::string_view sequenceName = TROPHY_ASSET_SEQ) {
    setCurAnimFrame(award);
    setupAnimatedSpriteComponent(spriteRipper, sequenceName, pos);
  }

 protected:
  void defaultStateFunc() override {}
};

}  // namespace common
