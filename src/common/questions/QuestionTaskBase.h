#pragma once

#include "common/tools/elements/ComponentElement.h"
#include "common/widgets/QMComponent.h"

namespace common {

class FteInputTextComponent;

// Base of the widgets by which a learner answers a question. The question's page, or a popup, owns it: builds
// it, asks whether it is answered, marks it, and then switches between the learner's answers and the right
// ones.
class QuestionTaskBase : public QMComponent {
 public:
  // A CustomEvent after each change that the learner makes, with whether the widget is answered now.
  static constexpr const char* READY_FOR_MARKING = "READY_FOR_MARKING";
  // From a widget in a popup that is answered by one choice; the body is a TaskUserResponseObject.
  static constexpr const char* POPUP_TASK_COMPLETE = "POPUP_TASK_COMPLETE";

  // Sizes are in design units; a height of 0 is none.
  QuestionTaskBase(double unscaledWidth, double unscaledHeight);

  // Locks the widget and writes the learner's answers into its elements. Only the first time counts.
  virtual void mark();
  virtual bool hasBeenAnswered() const { return answered_; }
  // Of a marked widget.
  void showAnswers(bool showCorrect) { showCorrect ? showCorrectAnswers() : showUserAnswers(); }

  // Does nothing while the widget is locked, as a marked one is.
  void enableMe() override;

  bool isInPopup = false;

  // Those of its element. A widget for several elements has neither.
  std::optional<int> id() const;
  std::string tag() const { return element_ ? element_->tag() : std::string(); }

 protected:
  void setupQuestionComponent(ComponentElement* element) { element_ = element; }
  // To be called after each change that the learner makes.
  void testIsReadyForMarking() { sendCustomEvent(READY_FOR_MARKING, hasBeenAnswered()); }
  void setAnswered(bool answered) { answered_ = answered; }
  // While the on-screen keyboard is open, the screen keeps this place in sight: so far below the upper edge
  // of the field, in design units.
  void keepInSight(FteInputTextComponent* field, double below);

  // Writes the answers into the elements and makes these ready.
  virtual void retrieveUserData() = 0;
  virtual void showCorrectAnswers() {}
  virtual void showUserAnswers() {}

  double unscaledWidth() const { return unscaledWidth_; }
  double unscaledHeight() const { return unscaledHeight_; }
  int fontSize() const { return fontSize_; }

 private:
  stage::Ref<ComponentElement> element_;
  double unscaledWidth_;
  double unscaledHeight_;
  int fontSize_;
  bool answered_ = false;
  bool marked_ = false;
};

}  // namespace common
