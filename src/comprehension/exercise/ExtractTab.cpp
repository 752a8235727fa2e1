#include "comprehension/exercise/ExtractTab.h"

#include "common/records/questions/CompreModuleVO.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "comprehension/extract/ExtractManager.h"

namespace comprehension {

using common::ButtonComponent;
using common::CompreModuleVO;

namespace {

// In design units; buttons by their lower edge, above that of the blind.
constexpr double EXTRACT_MIDDLE = 420;
constexpr double BUTTONS_ABOVE = 150;
constexpr double EXIT_X = 25;

}  // namespace

ExtractTab::ExtractTab() {
  isAnimated = true;
  setTakesInput(false);
}

void ExtractTab::setupComponent(common::SpriteRipper* spriteRipper) {
  drawFrom(spriteRipper);
  const CompreModuleVO& exercise = CompreModuleVO::getInstance();
  const auto blind = createStaticSprite("CompreExtractBackground", art("CompreExtractBackground"));
  blind->setX((getStageWidth() - blind->width()) / 2);

  const auto extract = ExtractManager(spriteRipper).generateExtract(exercise.extract);
  extract->setPlace((getStageWidth() - extract->width()) / 2,
                    EXTRACT_MIDDLE * scaleAmount() - extract->height() / 2);
  addComponent(extract);

  makeButton("CompreExitButton", EVENT_EXIT_BUTTON)->setX(EXIT_X * scaleAmount());
  const bool isLesson = exercise.extractType == CompreModuleVO::TYPE_LESSON;
  showExtractButton_ =
      makeButton(isLesson ? "CompreShowLessonButton" : "CompreShowExtractButton", EVENT_SWAP);
  showQuestionsButton_ = makeButton("CompreShowQuestionButton", EVENT_SWAP);
  offerQuestions(true);
}

stage::Ref<ButtonComponent> ExtractTab::makeButton(const char* libraryClass, const char* clickEvent) {
  const auto button = createButton(libraryClass, art(libraryClass));
  button->setPlace((getStageWidth() - button->width()) / 2,
                   componentsAr.front()->height() - BUTTONS_ABOVE * scaleAmount() - button->height());
  button->addEventListener(ButtonComponent::CLICK, this, [this, clickEvent] { sendEvent(clickEvent); });
  return button;
}

void ExtractTab::offerQuestions(bool offered) {
  showQuestionsButton_->setVisible(offered);
  showExtractButton_->setVisible(!offered);
}

}  // namespace comprehension
