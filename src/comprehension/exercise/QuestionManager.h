#pragma once

#include "common/pages/SlidingSinglePageContainer.h"
#include "comprehension/exercise/QuestionComponent.h"

namespace comprehension {

// All questions of an exercise, a page each, of which one is in sight. Only that one is enabled, and not
// while the pages slide. Its events bubble.
class QuestionManager : public common::QMComponent {
 public:
  static constexpr const char* EVENT_CHANGING_QUESTION = "QuestionManager.CHANGING_QUESTION";
  static constexpr const char* EVENT_SELECT_QUESTION = "QuestionManager.SELECT_QUESTION";
  // After a change of the answers: whether the present question can be marked.
  static constexpr const char* EVENT_READY_TO_MARK = "QuestionManager.READY_TO_MARK";
  static constexpr const char* EVENT_NOT_READY_TO_MARK = "QuestionManager.NOT_READY_TO_MARK";
  static constexpr const char* EVENT_SHOW_QUESTION_POPUP = "QuestionManager.SHOW_QUESTION_POPUP";
  static constexpr const char* EVENT_HIDE_QUESTION_POPUP = "QuestionManager.HIDE_QUESTION_POPUP";

  // Those of CompreModuleVO.
  void generateQuestions(common::SpriteRipper* spriteRipper);

  // A question that isn't there is ignored, and any while the pages slide.
  void selectQuestion(int index);
  void goToPreviousQuestion() { selectQuestion(curIndex_ - 1); }
  void gotoNextQuestion() { selectQuestion(curIndex_ + 1); }

  // Takes the answers of the present question for marking. False when it was marked already.
  bool markQuestion();
  // The question server has marked it.
  void onMarkComplete();

  // The number of questions when all are marked.
  int findFirstUnmarkedQuestion() const;
  // None in an exercise without questions.
  QuestionComponent* getCurQuestion() const;
  bool isOnLastQuestion() const { return curIndex_ == numberOfQuestions() - 1; }
  int numberOfQuestions() const { return static_cast<int>(pages_.size()); }
  int curPageIndex() const { return curIndex_; }

  // Above or below whatever else stands on this tab.
  void raiseQuestions(bool raised);

  void enableMe() override;
  void disableMe() override;
  void animateMe() override;
  void clearComponentData() override;

 private:
  void onPagesChanged();
  void onAnswersChanged();

  stage::Ref<common::SlidingSinglePageContainer> pageContainer_;
  std::vector<stage::Ref<QuestionComponent>> pages_;
  int curIndex_ = 0;
};

}  // namespace comprehension
