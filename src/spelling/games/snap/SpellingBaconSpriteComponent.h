#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"
#include "common/widgets/text/FteTextComponent.h"

namespace spelling {

// Bacon, the pirate penguin, who comes to the net with a word on a sign. He is only seen from his coming to
// his leaving.
class SpellingBaconSpriteComponent : public common::AnimatedSpriteComponent {
 public:
  static constexpr const char* BACON_DEFAULT = "BaconDefault";
  static constexpr const char* BACON_ENTER = "BaconEnter";
  static constexpr const char* BACON_RIGHT = "BaconRight";
  static constexpr const char* BACON_WRONG = "BaconWrong";
  static constexpr const char* BACON_UNCLICKED = "BaconUnclicked";
  static constexpr const char* BACON_EXIT = "BaconExit";

  void setupBaconSpriteComponent(common::SpriteRipper* spriteRipper, const stage::Point& position);

  // The step follows when his word can be read.
  void enter(const std::string& word, int fontSize, const stage::Callback<>& then);
  // In one of the four ways above.
  void leave(const char* sequenceName);

 private:
  stage::Ref<common::FteTextComponent> text_;
};

}  // namespace spelling
