#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace spelling {

// The magic lamp, which shows whether the answer was right.
class SLampComponent : public common::AnimatedSpriteComponent {
 public:
  static constexpr const char* LAMP_ASSET_DEFAULT = "LampAsset_Default";
  static constexpr const char* LAMP_ASSET_CORRECT = "LampAsset_Correct";
  static constexpr const char* LAMP_ASSET_WRONG = "LampAsset_Wrong";

  void correct() { playThenRest(LAMP_ASSET_CORRECT); }
  void wrong() { playThenRest(LAMP_ASSET_WRONG); }

 private:
  void playThenRest(const char* sequenceName) {
    playOnce(createSequenceArray(sequenceName), {this, &SLampComponent::playDefaultLoop});
  }
};

}  // namespace spelling
