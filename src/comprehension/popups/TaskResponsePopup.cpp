/*
 * Tells the student whether an answer was right and offers the next steps. Both pictures and all
 * three buttons are made once in the setup, and each call of showPopup then only switches their
 * visibility. The setup must therefore come first. A click is passed on as an event of the popup,
 * and what follows is up to its listener.
 */
#include "comprehension/popups/TaskResponsePopup.h"

#include "common/records/questions/CompreModuleVO.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace comprehension {

namespace {

// On the picture, in design units.
constexpr double FIRST_BUTTON = 65;
// Shared by the continue and results buttons, which are never visible together.
constexpr double SECOND_BUTTON = 265;
constexpr double BUTTONS_Y = 330;

}  // namespace

void TaskResponsePopup::setupTaskResponsePopup(common::SpriteRipper* spriteRipper) {
  drawFrom(spriteRipper);
  const double scale = common::CompreModuleVO::getInstance().compreArtworkRescale();
  correctPicture_ = makePicture("CompreCorrectPopup", scale);
  incorrectPicture_ = makePicture("CompreIncorrectPopup", scale);
  reviewButton_ = makeButton("CompreShowAnswerBtn", TASK_RESPONSE_REVIEW, FIRST_BUTTON, scale);
  continueButton_ = makeButton("CompreNextAnswerBtn", TASK_RESPONSE_CONTINUE, SECOND_BUTTON, scale);
  resultsButton_ = makeButton("CompreShowResultBtn", TASK_RESPONSE_COMPLETE, SECOND_BUTTON, scale);
}

stage::Ref<common::StaticSpriteComponent> TaskResponsePopup::makePicture(const char* libraryClass,
                                                                         double scale) {
  pictures()->ripSprite(art(libraryClass), libraryClass, scale, scale);
  return createStaticSprite(libraryClass);
}

stage::Ref<common::ButtonComponent> TaskResponsePopup::makeButton(const char* libraryClass,
                                                                  const char* clickEvent, double x,
                                                                  double scale) {
  pictures()->ripButton(art(libraryClass), libraryClass, scale, scale);
  const auto button = createButton(libraryClass, {x * scale, BUTTONS_Y * scale});
  // The handler keeps the pointer and not a copy of the text, so the event name must outlive the
  // button.
  button->addEventListener(common::ButtonComponent::CLICK, this,
                           [this, clickEvent] { sendEvent(clickEvent); });
  return button;
}

// A right answer before the last question shows no button, and a wrong one shows review and
// continue. After the last question review and results appear, whether the answer was right or
// wrong.
void TaskResponsePopup::showPopup(bool correct, bool lastQuestion) {
  correctPicture_->setVisible(correct);
  incorrectPicture_->setVisible(!correct);
  reviewButton_->setVisible(!correct || lastQuestion);
  continueButton_->setVisible(!correct && !lastQuestion);
  resultsButton_->setVisible(lastQuestion);
}

}  // namespace comprehension
