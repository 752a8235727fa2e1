#pragma once

#include "common/widgets/boxes/HBox.h"
#include "comprehension/exercise/NavAnswerDot.h"

namespace comprehension {

// The row of dots, one for each question.
class NavAnswerDotNavigator : public common::HBox {
 public:
  // After a press on a dot, which is the present one then.
  static constexpr const char* EVENT_SELECTED = "DotNavigator.SELECTED";

  // The distance is in design units.
  NavAnswerDotNavigator(common::SpriteRipper* spriteRipper, int count, double spacing = 25);

  void markDot(int index, bool correct);
  // Going forward reaches all dots up to there. An index without a dot changes nothing.
  void goToDotAt(int index);
  int current() const { return current_; }

 private:
  void onClicked(int index);

  std::vector<stage::Ref<NavAnswerDot>> dots_;
  int current_ = 0;
  int progress_ = 0;
};

}  // namespace comprehension
