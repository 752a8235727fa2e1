#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace common {

// Shows one trophy out of a sequence with a picture for each award.
class TrophySpriteComponent : public AnimatedSpriteComponent {
 public:
  static constexpr const char* TROPHY_ASSET_SEQ = "TrophyAssetSeq";

  // `award` counts from 0; one beyond the sequence shows no trophy.
  void setupTrophySpriteComponent(SpriteRipper* spriteRipper, int award,
                                  const std::optional<stage::Point>& pos = {},
                                  std::string_view sequenceName = TROPHY_ASSET_SEQ);

 protected:
  void defaultStateFunc() override {}
};

}  // namespace common
