#include "arcade/play/GameOverPopupShell.h"

#include "common/tools/NumberCommaFormatter.h"
#include "common/tools/QMLogger.h"
#include "common/widgets/boxes/QMAlignment.h"

namespace arcade {

using common::ColourConsts;

namespace {

constexpr double HEADER_Y = 70;
constexpr double SCORE_Y = 210;
constexpr double BEST_Y = 310;
constexpr double TEXT_X = 70;
constexpr double TEXT_WIDTH = 760;

}  // namespace

void GameOverPopupShell::buildStage() {
  PopupShell::buildStage();
  createButtons();
  createText();
}

void GameOverPopupShell::createBacking(stage::LibraryClass*) {
  PopupShell::createBacking(art("GameOverPopupBackground"));
}

void GameOverPopupShell::createButtons() {
  createMenuBtn();
  createReplayBtn();
}

void GameOverPopupShell::createMenuBtn(double x) { createButton(MENU_BTN, art("UIBtnMenu"), x, BTN_Y); }
void GameOverPopupShell::createReplayBtn(double x) { createButton(REPLAY_BTN, art("UiBtnReplay"), x, BTN_Y); }

void GameOverPopupShell::createText() {
  createHeader();
  createMyScore();
  if (myScore() > personalBest())
    createTextComponent("New Record!", 50, ColourConsts::ARCADE_NEW_RECORD_RED, BEST_Y);
  else
    createTextComponent("My Personal Best: " + formattedPersonalBest(), 40, ColourConsts::ARCADE_UI_GREY,
                        BEST_Y);
}

stage::Ref<common::FteTextComponent> GameOverPopupShell::createHeader(const std::string& text) {
  return createTextComponent(text, 80, ColourConsts::ARCADE_UI_ORANGE, HEADER_Y);
}

stage::Ref<common::FteTextComponent> GameOverPopupShell::createMyScore() {
  return createTextComponent("My Score: " + formattedMyScore(), 60, ColourConsts::ARCADE_UI_GREY, SCORE_Y);
}

stage::Ref<common::FteTextComponent> GameOverPopupShell::createTextComponent(const std::string& text,
                                                                             double fontSize,
                                                                             std::uint32_t colour, double y) {
  return ComponentOwner::createText(text, TEXT_X, y,
                                    {.fontSize = fontSize,
                                     .maxWidth = TEXT_WIDTH,
                                     .fontName = common::FontConsts::CFF_MIKADO_BOLD,
                                     .fontColor = colour,
                                     .alignment = common::QMAlignment::ALIGN_CENTRE_HORIZONTAL});
}

std::string GameOverPopupShell::formattedMyScore() const {
  return common::NumberCommaFormatter::formatNumberWithCommas(myScore());
}
std::string GameOverPopupShell::formattedPersonalBest() const {
  return common::NumberCommaFormatter::formatNumberWithCommas(personalBest());
}

void GameOverPopupShell::onButtonClick(stage::Event& event) {
  onButtonClick(dynamic_cast<DisplayObject*>(event.target())->name());
}

void GameOverPopupShell::onButtonClick(const std::string& buttonName) {
  if (buttonName == MENU_BTN) return sendPopupEvent(MENU_BTN_CLICK);
  if (buttonName == REPLAY_BTN) return sendPopupEvent(REPLAY_BTN_CLICK);
  common::QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND),
                          stage::Record{{"sw", buttonName}});
}

}  // namespace arcade
