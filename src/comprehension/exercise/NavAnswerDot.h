#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace comprehension {

// One question in the row of dots: whether it has been reached, how it was answered, and whether it is the
// present one. A press on one that was reached asks for it.
class NavAnswerDot : public common::AnimatedSpriteComponent {
 public:
  // Does not bubble.
  static constexpr const char* EVENT_CLICKED = "NavigatorDot.CLICKED";

  enum class Reach { NOT_REACHED, REACHED, CURRENT };
  enum class Mark { NONE, WRONG, CORRECT };

  void setupDot(common::SpriteRipper* spriteRipper, std::string_view spriteName);
  void setReach(Reach reach);
  void setMark(Mark mark);

  void enableMe() override;
  void disableMe() override;

 private:
  void onOver() { showPointer(true); }
  void onOut() { showPointer(false); }
  void onPress();
  void showPointer(bool isOver);
  void show();

  Reach reach_ = Reach::NOT_REACHED;
  Mark mark_ = Mark::NONE;
  bool isUnderPointer_ = false;
};

}  // namespace comprehension
