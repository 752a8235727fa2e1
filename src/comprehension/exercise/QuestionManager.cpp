#include "comprehension/exercise/QuestionManager.h"

#include "common/questions/TaskPictures.h"
#include "common/records/questions/CompreModuleVO.h"

namespace comprehension {

using common::CompreModuleVO;
using common::QuestionTaskBase;
using Pages = common::SlidingSinglePageContainer;

void QuestionManager::generateQuestions(common::SpriteRipper* spriteRipper) {
  isAnimated = true;
  common::TaskPictures::rip(spriteRipper);
  pageContainer_ = stage::make<Pages>();
  pageContainer_->overrideWidth(getStageWidth());
  pageContainer_->addEventListener(Pages::EVENT_PAGE_CHANGED, this, &QuestionManager::onPagesChanged);
  addChild(pageContainer_);
  for (const auto& question : CompreModuleVO::getInstance().parsedQuestions) {
    const auto page = stage::make<QuestionComponent>();
    page->setupQuestionComponent(question, spriteRipper);
    page->addEventListener(QuestionTaskBase::READY_FOR_MARKING, this, &QuestionManager::onAnswersChanged);
    page->addEventListener(QuestionComponent::EVENT_SHOW_POPUP, this,
                           [this] { sendEvent(EVENT_SHOW_QUESTION_POPUP); });
    page->addEventListener(QuestionComponent::EVENT_HIDE_POPUP, this,
                           [this] { sendEvent(EVENT_HIDE_QUESTION_POPUP); });
    pages_.push_back(page);
    pageContainer_->addPage(page);
  }
}

void QuestionManager::selectQuestion(int index) {
  if (index < 0 || index >= numberOfQuestions() || pageContainer_->transitionLock()) return;
  pages_[curIndex_]->disableMe();
  curIndex_ = index;
  sendEvent(EVENT_CHANGING_QUESTION);
  pageContainer_->gotoPageAt(index);
}

void QuestionManager::onPagesChanged() {
  if (enabled()) pages_[curIndex_]->enableMe();
  sendEvent(EVENT_SELECT_QUESTION);
}

void QuestionManager::onAnswersChanged() {
  sendEvent(pages_[curIndex_]->readyToBeMarked() ? EVENT_READY_TO_MARK : EVENT_NOT_READY_TO_MARK);
}

bool QuestionManager::markQuestion() {
  QuestionComponent* question = getCurQuestion();
  return question && question->markQuestion();
}

void QuestionManager::onMarkComplete() { pages_[curIndex_]->showUserResponse(); }

int QuestionManager::findFirstUnmarkedQuestion() const {
  const auto unmarked = std::find_if(pages_.begin(), pages_.end(), [](const auto& page) {
    return page->state() == QuestionComponent::State::UNATTEMPTED;
  });
  return static_cast<int>(unmarked - pages_.begin());
}

QuestionComponent* QuestionManager::getCurQuestion() const {
  return pages_.empty() ? nullptr : pages_[curIndex_].get();
}

void QuestionManager::raiseQuestions(bool raised) {
  setChildIndex(pageContainer_, raised ? childCount() - 1 : 0);
}

void QuestionManager::enableMe() {
  QMComponent::enableMe();
  if (QuestionComponent* question = getCurQuestion(); question && !pageContainer_->transitionLock())
    question->enableMe();
}

void QuestionManager::disableMe() {
  QMComponent::disableMe();
  if (QuestionComponent* question = getCurQuestion()) question->disableMe();
}

void QuestionManager::animateMe() {
  if (QuestionComponent* question = getCurQuestion()) question->animateMe();
}

void QuestionManager::clearComponentData() {
  clearSingleComponent(pageContainer_);
  pages_.clear();
  QMComponent::clearComponentData();
}

}  // namespace comprehension
