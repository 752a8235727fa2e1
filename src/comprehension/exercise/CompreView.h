#pragma once

#include "common/tools/consts/ViewNamesConsts.h"
#include "common/tools/events/CustomEvent.h"
#include "common/widgets/QMView.h"
#include "comprehension/exercise/ComprehensionExerciseContainer.h"
#include "comprehension/exercise/ComprehensionExerciseUI.h"
#include "stage/input/PointerEvent.h"

namespace comprehension {

// The screen of an exercise of questions. It decides nothing: its mediator tells it what to show and hears
// what the student does.
class CompreView : public common::QMView {
 public:
  // A CustomEvent with the key of a sound: a word was tapped.
  static constexpr const char* PLAY_WORD = "PlayCompreWord";

  std::string_view viewName() const override { return common::ViewNamesConsts::COMPREHENSION_VIEW; }

  // Builds the screen once the exercise is loaded, and enables it.
  void setup();

  ComprehensionExerciseUI& ui() const { return *ui_; }
  ComprehensionExerciseContainer& container() const { return *container_; }
  QuestionManager& questions() const { return container_->questions(); }

  // Lifts the questions above the controls and the reading text, for as long as a popup is open in them.
  void raiseQuestionPopup(bool raised);
  // Nothing for none.
  void playSound(const stage::Ref<stage::Sound>& sound);

  void enable() override;
  void disable() override;

 protected:
  void onInputTextSelected(const common::InputTextEvent& event) override;
  void onInputTextDeselected(const common::InputTextEvent& event) override;
  void defaultKeyboardReturnFunc() override { hideKeyboard(); }

 private:
  void showPreface(const stage::Value& preface);
  // What is typed before a field is tapped goes into the first one that nobody has typed into.
  void awaitTyping();
  void onWordTapped(const common::CustomEvent& event);
  // A tap beside the fields puts the keyboard away, which covers the Mark button. A drag slides the screen.
  void onPress(const stage::PointerEvent& event) { pressedAt_ = event.stagePoint(); }
  void onClick(const stage::PointerEvent& event);

  stage::Ref<ComprehensionExerciseContainer> container_;
  stage::Ref<ComprehensionExerciseUI> ui_;
  stage::Point pressedAt_;
};

}  // namespace comprehension
