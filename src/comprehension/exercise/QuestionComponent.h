#pragma once

#include "common/questions/QuestionBodyText.h"
#include "common/questions/QuestionTaskBase.h"
#include "common/questions/TaskModifySentence.h"
#include "common/tools/events/CustomEvent.h"
#include "comprehension/popups/ComprehensionPopup.h"

namespace comprehension {

// One question on its board: an instruction, the text, and the widgets that take the answers. A widget that
// the text only refers to is opened in a popup.
class QuestionComponent : public common::QMComponent {
 public:
  // These do not bubble.
  static constexpr const char* EVENT_SHOW_POPUP = "QuestionComponent.SHOW_POPUP";
  static constexpr const char* EVENT_HIDE_POPUP = "QuestionComponent.HIDE_POPUP";

  enum class State { UNATTEMPTED, CORRECT, INCORRECT };

  void setupQuestionComponent(common::QuestionObject* question, common::SpriteRipper* spriteRipper);

  // Locks the answers and makes the question ready for the question server. False when it was so already, or
  // while a finger still holds a part of the answer.
  bool markQuestion();
  // Of a question that was marked.
  void showUserResponse() { showResponse(false); }
  void showCorrectResponse() { showResponse(true); }

  // By the mark of the question server.
  State state() const;
  // Whether everything is answered.
  bool readyToBeMarked() const;
  bool correctVisible() const { return correctVisible_; }
  // Choices show the right answer beside the wrong one, so there is nothing more to see.
  bool offersReview() const;
  bool isShowingPopup() const { return popup_; }

  void clearComponentData() override;

 private:
  void createBackground();
  void createStrategy();
  void createInstruction();
  void createSeparator();
  void createTasks();
  // One widget for all answer parts that stand inside the text.
  void createInlineTask();
  template <class Task>
  stage::Ref<Task> addInlineTask();
  common::InlineTextBuilder& inlineTextBuilder();
  void createBody();
  bool isNamedInText(const common::QuestionTaskBase& task) const;

  void onPopupButtonPressed(const common::CustomEvent& event);
  void showElementInPopup(common::QuestionTaskBase* task);
  void onPopupTaskComplete(const common::CustomEvent& event);
  void removePopup();

  bool isHandedIn() const;
  void onActionWordClicked(const common::CustomEvent& event);
  void showResponse(bool correct);

  stage::Ref<common::QuestionObject> question_;
  // Of texts and widgets, in design units.
  int width_ = 0;
  stage::Ref<common::VBox> page_;
  stage::Ref<common::QuestionBodyText> body_;
  // Widgets that stand on the page.
  stage::Ref<common::VBox> taskHolder_;
  std::vector<stage::Ref<common::QuestionTaskBase>> tasks_;
  bool hasInlineTask_ = false;
  stage::Ref<common::TaskModifySentence> modifySentence_;

  // None while there is no popup.
  stage::Ref<ComprehensionPopup> popup_;
  common::TaskUserResponses responses_;
  bool correctVisible_ = false;
};

}  // namespace comprehension
