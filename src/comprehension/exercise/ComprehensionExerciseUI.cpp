#include "comprehension/exercise/ComprehensionExerciseUI.h"

#include "common/widgets/QMView.h"
#include "common/widgets/SecondTap.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace comprehension {

using common::ButtonComponent;
using common::QMComponent;

namespace {

constexpr double SPEED = 1;
constexpr double MARK_BUTTON_SPEED = SPEED / 3;
constexpr double POPUP_SPEED = SPEED / 5;
// Milliseconds for which a right answer is praised.
constexpr double RESPONSE_WAIT = 1500;

// In design units.
constexpr double ARROW_OVERHANG = 40;
constexpr double MARK_BUTTON_Y = 580;
constexpr double BOTTOM_BAR_Y = 700;
constexpr double BOTTOM_BAR_SPACING = 25;
constexpr double POPUP_RISE = 150;

}  // namespace

void ComprehensionExerciseUI::setupComponent(common::SpriteRipper* spriteRipper, int questionCount) {
  drawFrom(spriteRipper);
  createMarkButton();
  createBottomBar(questionCount);
  backButton_ = makeArrow("CompreBackBtn", EVENT_PREV_QUESTION);
  backButton_->setX(-backButton_->width() - ARROW_OVERHANG * scaleAmount());
  forwardButton_ = makeArrow("CompreForwardBtn", EVENT_NEXT_QUESTION);
  forwardButton_->setX(getStageWidth());
  createResponsePopup();
}

stage::Ref<ButtonComponent> ComprehensionExerciseUI::makeArrow(const char* libraryClass,
                                                               const char* clickEvent) {
  const auto arrow = createButton(libraryClass, art(libraryClass));
  arrow->setY((getStageHeight() - arrow->height()) / 2);
  arrow->enableStateLooping(true);
  arrow->addEventListener(ButtonComponent::CLICK, this, [this, clickEvent] { sendEvent(clickEvent); });
  return arrow;
}

void ComprehensionExerciseUI::createMarkButton() {
  markButton_ = stage::make<CompreMarkButton>();
  markButton_->setupComponent(pictures());
  markButton_->setPlace((getStageWidth() - markButton_->width()) / 2, MARK_BUTTON_Y * scaleAmount());
  markButton_->addEventListener(CompreMarkButton::MARK_BUTTON_CLICK, this,
                                [this] { sendEvent(EVENT_MARK_QUESTION); });
  markButton_->addEventListener(CompreMarkButton::CORRECT_BUTTON_CLICK, this,
                                [this] { sendEvent(EVENT_REVIEW_CORRECT); });
  markButton_->addEventListener(CompreMarkButton::RESPONSE_BUTTON_CLICK, this,
                                [this] { sendEvent(EVENT_REVIEW_RESPONSE); });
  addComponent(markButton_);
}

void ComprehensionExerciseUI::createBottomBar(int questionCount) {
  dots_ = stage::make<NavAnswerDotNavigator>(pictures(), questionCount);
  dots_->addEventListener(NavAnswerDotNavigator::EVENT_SELECTED, this,
                          [this] { sendCustomEvent(EVENT_SELECT_QUESTION, dots_->current()); });
  resultsButton_ = createButton("CompreResultBtn", art("CompreResultBtn"), 0, 0, false, true);
  resultsButton_->deactivateMe();
  resultsButton_->addEventListener(ButtonComponent::CLICK, this, [this] { sendEvent(EVENT_RESULTS); });
  removeFromComponentsAr(resultsButton_);

  bottomBar_ = stage::make<common::HBox>(BOTTOM_BAR_SPACING);
  bottomBar_->applyStyle(common::QMAlignment::ALIGN_CENTRE_VERTICAL);
  bottomBar_->addComponent(dots_);
  bottomBar_->addComponent(resultsButton_);
  bottomBar_->setPlace((getStageWidth() - bottomBar_->width()) / 2, getStageHeight());
  addComponent(bottomBar_);
}

void ComprehensionExerciseUI::createResponsePopup() {
  pictures()->ripSprite(art("DarkCoverAsset"), common::DarkCoverComponent::DARK_COVER);
  darkCover_ = stage::make<common::DarkCoverComponent>();
  darkCover_->setupDarkCoverComponent(pictures());
  responsePopup_ = stage::make<TaskResponsePopup>();
  responsePopup_->setupTaskResponsePopup(pictures());
  responsePlace_ = {(getStageWidth() - responsePopup_->width()) / 2,
                    (getStageHeight() - responsePopup_->height()) / 2};
  addComponent(darkCover_);
  addComponent(responsePopup_);
  removeResponsePopup();
  responsePopup_->addEventListener(TaskResponsePopup::TASK_RESPONSE_CONTINUE, this,
                                   [this] { closeResponsePopup(EVENT_NEXT_QUESTION); });
  responsePopup_->addEventListener(TaskResponsePopup::TASK_RESPONSE_REVIEW, this,
                                   [this] { closeResponsePopup(EVENT_REVIEW_RESPONSE); });
  responsePopup_->addEventListener(TaskResponsePopup::TASK_RESPONSE_COMPLETE, this,
                                   [this] { closeResponsePopup(EVENT_RESULTS); });
}

void ComprehensionExerciseUI::toggleNavigation(bool prev, bool next, bool dots) {
  const double overhang = ARROW_OVERHANG * scaleAmount();
  slide(backButton_, "x", prev ? -overhang : -backButton_->width() - overhang, prev);
  slide(forwardButton_, "x", getStageWidth() - (next ? forwardButton_->width() - overhang : 0), next);
  slide(bottomBar_, "y", dots ? BOTTOM_BAR_Y * scaleAmount() : getStageHeight() + dots_->height(), dots);
}

void ComprehensionExerciseUI::slide(QMComponent* part, const char* axis, double to, bool in) {
  const auto tween = stage::make<stage::Tween>(this, part, in ? SPEED : SPEED / 2);
  tween->setEasing(in ? stage::easing::quinticOut : stage::easing::quadraticOut);
  tween->to(axis, to);
}

void ComprehensionExerciseUI::toggleMarkButton(CompreMarkButton::State state, double delay) {
  const bool on = state != CompreMarkButton::State::NONE;
  markButton_->setState(state);
  markButton_->disableMe();
  const auto fade = stage::make<stage::Tween>(this, markButton_.get(), MARK_BUTTON_SPEED);
  fade->onComplete({this, [this] {
                      if (enabled()) markButton_->enableMe();
                    }});
  fade->setDelay(delay);
  fade->to("alpha", on ? 1 : 0);
}

void ComprehensionExerciseUI::offerMark() {
  if (markButton_->state() != CompreMarkButton::State::MARK) toggleMarkButton(CompreMarkButton::State::MARK);
}

void ComprehensionExerciseUI::hideUI() {
  sendEvent(common::QMView::HIDE_KEYBOARD);
  toggleNavigation(false, false, false);
  toggleMarkButton(CompreMarkButton::State::NONE);
}

void ComprehensionExerciseUI::markAction(int index, bool correct, bool lastQuestion) {
  responsePopup_->showPopup(correct, lastQuestion);
  showResponsePopup();
  if (correct && !lastQuestion)
    responseWait_ = createQMTimer(responseWait_, RESPONSE_WAIT, 1, nullptr,
                                  {this, [this] { closeResponsePopup(EVENT_NEXT_QUESTION); }});
  dots_->markDot(index, correct);
  dots_->goToDotAt(index);
  if (lastQuestion) resultsButton_->activateMe();
}

void ComprehensionExerciseUI::showResponsePopup() {
  responsePopupShown_ = true;
  // Its buttons rise through the place of Mark.
  common::SecondTap::ignore(stage());
  darkCover_->showMe();
  stage::make<stage::Tween>(this, darkCover_.get(), POPUP_SPEED)->to("alpha", 1);
  responsePopup_->setVisible(true);
  responsePopup_->enableMe();
  responsePopup_->setPlace(responsePlace_.x, responsePlace_.y + POPUP_RISE * scaleAmount());
  stage::make<stage::Tween>(this, responsePopup_.get(), POPUP_SPEED)
      ->to({{"y", responsePlace_.y}, {"alpha", 1}});
}

void ComprehensionExerciseUI::closeResponsePopup(const char* nextEvent) {
  responsePopupShown_ = false;
  responsePopup_->disableMe();
  stage::make<stage::Tween>(this, darkCover_.get(), POPUP_SPEED)->to("alpha", 0);
  const auto fade = stage::make<stage::Tween>(this, responsePopup_.get(), POPUP_SPEED);
  fade->onComplete({this, &ComprehensionExerciseUI::removeResponsePopup});
  fade->to("alpha", 0);
  sendEvent(nextEvent);
}

void ComprehensionExerciseUI::removeResponsePopup() {
  for (QMComponent* part :
       {static_cast<QMComponent*>(darkCover_), static_cast<QMComponent*>(responsePopup_)}) {
    part->setVisible(false);
    part->setOpacity(0);
  }
}

void ComprehensionExerciseUI::enableMe() {
  QMComponent::enableMe();
  // It was held while the app was away.
  if (responsePopupShown_ && responseWait_ && responseWait_->currentCount() == 0) responseWait_->start();
}

void ComprehensionExerciseUI::disableMe() {
  QMComponent::disableMe();
  if (responseWait_) responseWait_->stop();
}

}  // namespace comprehension
