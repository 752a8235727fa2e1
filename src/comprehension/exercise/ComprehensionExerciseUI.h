#pragma once

#include "common/widgets/popups/DarkCoverComponent.h"
#include "comprehension/exercise/CompreMarkButton.h"
#include "comprehension/exercise/NavAnswerDotNavigator.h"
#include "comprehension/popups/TaskResponsePopup.h"

namespace comprehension {

// The controls of an exercise: the ways to the question before and the next one, the mark button, the bar
// with the questions' dots and the results button, and the popup after each marking. It shows what it is told
// to and tells what the student does, by events that bubble.
class ComprehensionExerciseUI : public common::QMComponent {
 public:
  static constexpr const char* EVENT_PREV_QUESTION = "ComprehensionExerciseUI.PREV_QUESTION";
  static constexpr const char* EVENT_NEXT_QUESTION = "ComprehensionExerciseUI.NEXT_QUESTION";
  static constexpr const char* EVENT_MARK_QUESTION = "ComprehensionExerciseUI.MARK_QUESTION";
  static constexpr const char* EVENT_REVIEW_CORRECT = "ComprehensionExerciseUI.REVIEW_CORRECT";
  static constexpr const char* EVENT_REVIEW_RESPONSE = "ComprehensionExerciseUI.REVIEW_RESPONSE";
  static constexpr const char* EVENT_RESULTS = "ComprehensionExerciseUI.RESULTS";
  // A CustomEvent with the index of the question.
  static constexpr const char* EVENT_SELECT_QUESTION = "ComprehensionExerciseUI.SELECT_QUESTION";

  ComprehensionExerciseUI() { isAnimated = true; }

  void setupComponent(common::SpriteRipper* spriteRipper, int questionCount);

  void toggleNavigation(bool prev, bool next, bool dots);
  // It may wait so many seconds before it can be seen and pressed.
  void toggleMarkButton(CompreMarkButton::State state, double delay = 0);
  // A mark button that stands there already stays as it is.
  void offerMark();
  void setQuestionProgress(int index) { dots_->goToDotAt(index); }
  // Leaves nothing of the controls on the screen, nor the keyboard.
  void hideUI();
  // The answer to a question was marked.
  void markAction(int index, bool correct, bool lastQuestion);
  // Until it begins to close.
  bool responsePopupShown() const { return responsePopupShown_; }

  void enableMe() override;
  void disableMe() override;

 private:
  stage::Ref<common::ButtonComponent> makeArrow(const char* libraryClass, const char* clickEvent);
  void createMarkButton();
  void createBottomBar(int questionCount);
  void createResponsePopup();
  void slide(common::QMComponent* part, const char* axis, double to, bool in);

  void showResponsePopup();
  void closeResponsePopup(const char* nextEvent);
  void removeResponsePopup();

  stage::Ref<common::ButtonComponent> backButton_;
  stage::Ref<common::ButtonComponent> forwardButton_;
  stage::Ref<CompreMarkButton> markButton_;
  stage::Ref<common::HBox> bottomBar_;
  stage::Ref<NavAnswerDotNavigator> dots_;
  stage::Ref<common::ButtonComponent> resultsButton_;

  stage::Ref<common::DarkCoverComponent> darkCover_;
  stage::Ref<TaskResponsePopup> responsePopup_;
  stage::Point responsePlace_;
  bool responsePopupShown_ = false;
  // After a right answer.
  stage::Ref<common::QMTimer> responseWait_;
};

}  // namespace comprehension
