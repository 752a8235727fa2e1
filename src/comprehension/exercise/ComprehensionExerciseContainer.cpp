#include "comprehension/exercise/ComprehensionExerciseContainer.h"

#include "common/records/questions/CompreModuleVO.h"

namespace comprehension {

namespace {

// Where the blind rests, in design units.
constexpr double DROPPED_ABOVE = 80;
constexpr double PULLED_UP = -750;
// The same place as that of the exit button on a blind that is pulled up.
constexpr stage::Point EXIT_BUTTON{25, 20};

}  // namespace

void ComprehensionExerciseContainer::setupComponent(common::SpriteRipper* spriteRipper) {
  isAnimated = true;
  drawFrom(spriteRipper);
  scaledOffsetBottom = DROPPED_ABOVE * scaleAmount();
  scaledForcedTop = PULLED_UP * scaleAmount();
  questions_ = stage::make<QuestionManager>();
  questions_->generateQuestions(spriteRipper);
  setBottomPage(questions_);
  if (common::CompreModuleVO::getInstance().extract.isRecord())
    createExtractTab();
  else
    createExitButton();
}

void ComprehensionExerciseContainer::createExtractTab() {
  extractTab_ = stage::make<ExtractTab>();
  extractTab_->setupComponent(pictures());
  setTopPage(extractTab_);
  showTop();
  extractTab_->addEventListener(ExtractTab::EVENT_SWAP, this, &ComprehensionExerciseContainer::swap);
  addEventListener(EVENT_TRANSITION_START, this, &ComprehensionExerciseContainer::onTransitionStart);
}

void ComprehensionExerciseContainer::createExitButton() {
  showBottom();
  const auto button = createButton("CompreExitButton", art("CompreExitButton"), EXIT_BUTTON.x, EXIT_BUTTON.y);
  button->addEventListener(common::ButtonComponent::CLICK, this, [this] { sendEvent(EVENT_EXIT_BUTTON); });
  // Where popups of questions cover it.
  questions_->addChild(button);
}

void ComprehensionExerciseContainer::onTransitionStart() {
  // The index is still that of the page which goes.
  const bool drops = currentPageIndex() == 0;
  extractTab_->offerQuestions(drops);
  sendEvent(drops ? EVENT_SHOW_EXTRACT : EVENT_HIDE_EXTRACT);
}

}  // namespace comprehension
