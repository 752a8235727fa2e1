#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace common {

// The busy sign, turning about its origin while it is enabled.
class SpinnerComponent : public AnimatedSpriteComponent {
 public:
  static constexpr const char* SPINNER_DEFAULT = "SpinnerDefault";
  static constexpr const char* SPINNER_ASSET_BLACK = "spinnerAssetBlack";
  static constexpr const char* SPINNER_ASSET_WHITE = "spinnerAssetWhite";

  // All spinners of one ripper have the colour of the first one.
  void setupSpinnerComponent(SpriteRipper* spriteRipper, const std::optional<stage::Point>& pos = {},
                             std::string_view spinnerAssetName = SPINNER_ASSET_BLACK,
                             bool hasAssetBeenRippedYet = false);

  void moveLoop() override { setRotation(rotation() + 12); }
};

}  // namespace common
