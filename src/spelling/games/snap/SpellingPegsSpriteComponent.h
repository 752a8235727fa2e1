#pragma once

#include "spelling/games/HelperCharacterBitmapComponent.h"

namespace spelling {

// Pegs the otter at the lever of the net. Resting he shows the first of his pictures, and twitches now and
// then.
class SpellingPegsSpriteComponent : public HelperCharacterBitmapComponent {
 public:
  static constexpr const char* PEGS_DEFAULT = "PegsDefault";
  static constexpr const char* PEGS_RIGHT = "PegsRight";
  static constexpr const char* PEGS_WRONG = "PegsWrong";

  void right();
  void wrong();

 protected:
  void defaultStateFunc() override;
};

}  // namespace spelling
