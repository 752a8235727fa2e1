#include "penpen/play/PenpenPopups.h"

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "arcade/records/SecretCodeConsts.h"
#include "penpen/records/PenpenUserDataVO.h"

namespace penpen {

namespace {

constexpr double MESSAGE_SIZE = 28;

std::string completionMessage() {
  if (arcade::ArcadeSecretCodeVO::getInstance().aCodeHasBeenUsedInThisGame())
    return "Congratulations!\nPenpen has safely navigated every dangerous level!\nAre you ready for another "
           "challenge?\nBeat the game without a Secret Code.";
  return std::string(
             "Congratulations!\nYou did it! Penpen has safely navigated every dangerous level!\nPssst... "
             "You've earned this Secret Code:\n") +
         arcade::SecretCodeConsts::PENPEN_CHEAT_ALL_RED_FISH_CODE;
}

}  // namespace

double PenpenGameOverPopupView::personalBest() const {
  return PenpenUserDataVO::getInstance().allTimeHighScore();
}

void PenpenLevelCompletePopupView::createButtons() {
  createMenuBtn();
  createButton(NEXT_LEVEL_BTN, art("UiBtnNext"), BTN_2_OF_2_X, BTN_Y);
}

void PenpenLevelCompletePopupView::createText() {
  createHeader("Level " + stage::numberText(results_.get("levelNum").toNumber()) + " Complete!");
  createMyScore();
}

void PenpenLevelCompletePopupView::onButtonClick(const std::string& buttonName) {
  if (buttonName == NEXT_LEVEL_BTN) return sendPopupEvent(NEXT_LEVEL_BTN_CLICK);
  GameOverPopupShell::onButtonClick(buttonName);
}

void PenpenGameCompletePopupView::createButtons() {
  nextBtn_ = createButton(NEXT_BTN, art("UiBtnNext"), BTN_2_OF_2_X, BTN_Y);
}

// The message stands in the middle between header and button.
void PenpenGameCompletePopupView::createText() {
  const auto header = createHeader("Game Complete!");
  const auto message =
      createTextComponent(completionMessage(), MESSAGE_SIZE, common::ColourConsts::ARCADE_INSTRUCTION_GREY);
  message->setY((header->y() + nextBtn_->y() - message->height()) / 2);
}

void PenpenGameCompletePopupView::onButtonClick(const std::string& buttonName) {
  if (buttonName == NEXT_BTN) return sendPopupEvent(NEXT_BTN_CLICK);
  GameOverPopupShell::onButtonClick(buttonName);
}

}  // namespace penpen
