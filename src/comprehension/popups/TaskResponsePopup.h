#pragma once

#include "common/widgets/buttons/ButtonComponent.h"

namespace comprehension {

// Says whether an answer was right, and offers the ways on. One popup serves the whole exercise.
class TaskResponsePopup : public common::QMComponent {
 public:
  static constexpr const char* TASK_RESPONSE_CONTINUE = "TASK_RESPONSE_CONTINUE";
  static constexpr const char* TASK_RESPONSE_REVIEW = "TASK_RESPONSE_REVIEW";
  static constexpr const char* TASK_RESPONSE_COMPLETE = "TASK_RESPONSE_COMPLETE";

  TaskResponsePopup() { isAnimated = true; }

  void setupTaskResponsePopup(common::SpriteRipper* spriteRipper);
  // After a right answer the exercise goes on by itself, so there are buttons only after a wrong one and
  // after the last question.
  void showPopup(bool correct, bool lastQuestion);

 private:
  stage::Ref<common::StaticSpriteComponent> makePicture(const char* libraryClass, double scale);
  stage::Ref<common::ButtonComponent> makeButton(const char* libraryClass, const char* clickEvent, double x,
                                                 double scale);

  stage::Ref<common::StaticSpriteComponent> correctPicture_;
  stage::Ref<common::StaticSpriteComponent> incorrectPicture_;
  stage::Ref<common::ButtonComponent> reviewButton_;
  stage::Ref<common::ButtonComponent> continueButton_;
  stage::Ref<common::ButtonComponent> resultsButton_;
};

}  // namespace comprehension
