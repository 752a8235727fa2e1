#pragma once

#include "common/widgets/text/FteTextComponent.h"

namespace comprehension {

// Counts the right and the wrong answers.
class NavScore : public common::QMComponent {
 public:
  static constexpr const char* NAV_ANSWERS_BG = "NAV_ANSWERS_BG";

  // The ripper has drawn NAV_ANSWERS_BG already.
  void setupNavAnswers(common::SpriteRipper* spriteRipper);
  void addScore(bool correct);

 private:
  struct Count {
    int number = 0;
    stage::Ref<common::FteTextComponent> text;
  };

  Count right_;
  Count wrong_;
};

}  // namespace comprehension
