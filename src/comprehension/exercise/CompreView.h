#pragma once

#include "common/tools/consts/ViewNamesConsts.h"
#include "common/tools/events/CustomEvent.h"
#include "common/widgets/QMView.h"
#include "comprehension/exercise/AnswerFields.h"
#include "comprehension/exercise/ComprehensionExerciseContainer.h"
#include "comprehension/exercise/ComprehensionExerciseUI.h"
#include "stage/input/PointerEvent.h"

namespace comprehension {

// The screen of an exercise of questions. It decides only which field is typed into: its mediator tells it
// what to show and hears what the student does.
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

  // Nothing is typed while the reading text covers the questions. A gap for one letter hands on to the next
  // one as soon as it is filled; after the last the keyboard goes.
  void appendCharacterToCurInputTextComponent(const std::string& charToBeAppended) override;
  // In an empty gap, the letter of the one before it.
  void deleteLastCharacterFromCurInputTextComponent() override;
  void closingKeyboard() override;

 protected:
  // The Tab key brings no keyboard on the screen, which would cover the Mark button.
  void onInputTextSelected(const common::InputTextEvent& event) override;
  // Who taps a word to hear it goes on in the same field.
  void onInputTextDeselected(const common::InputTextEvent& event) override;
  // They are not meant for the next gap.
  bool takesRepeatedLetters() const override { return !currentGap(); }
  // On to the next empty field, if there is another one.
  void defaultKeyboardReturnFunc() override;

 private:
  using Field = AnswerFields::Field;

  void showPreface(const stage::Value& preface);
  // None when it was marked.
  const QuestionComponent* openQuestion() const;
  // Who types at once needs no tap.
  void awaitTyping();
  // As if it were tapped, but the keyboard on the screen only stays as it is.
  void typeOnIn(Field& field);
  // The current field, if it is for one letter.
  Field* currentGap() const;
  void onWordTapped(const common::CustomEvent& event);
  // A tap beside the fields puts the keyboard away, which covers the Mark button. A drag slides the screen.
  void onPress(const stage::PointerEvent& event) { pressedAt_ = event.stagePoint(); }
  void onClick(const stage::PointerEvent& event);

  stage::Ref<ComprehensionExerciseContainer> container_;
  stage::Ref<ComprehensionExerciseUI> ui_;
  stage::Point pressedAt_;
  bool isKeyboardOpen_ = false;
  // Nothing was typed since: a letter that stands in the field is typed anew.
  bool isFieldTapped_ = false;
};

}  // namespace comprehension
