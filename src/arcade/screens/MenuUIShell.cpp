#include "arcade/screens/MenuUIShell.h"

namespace arcade {

namespace {

struct Button {
  std::string_view name;
  const char* asset;
  const char* event;
};

constexpr Button BUTTONS[] = {
    {MenuUIShell::START_BTN, "UiBtnStart", MenuUIShell::START_BTN_CLICKED},
    {MenuUIShell::HIGH_SCORE_BTN, "UiBtnHighScore", MenuUIShell::HIGH_SCORE_BTN_CLICKED},
    {MenuUIShell::INSTRUCTIONS_BTN, "UiBtnInstructions", MenuUIShell::INSTRUCTIONS_BTN_CLICKED},
    {MenuUIShell::SECRET_CODE_BTN, "UiBtnSecretCode", MenuUIShell::SECRET_CODE_BTN_CLICKED},
    {MenuUIShell::LEVEL_SELECT_BTN, "UIBtnLevelSelect", MenuUIShell::LEVEL_SELECT_BTN_CLICKED},
};

constexpr stage::Point COLUMN{680, 250};
constexpr double STEP = 110;

const Button* buttonOf(std::string_view name) {
  const auto found = std::find_if(std::begin(BUTTONS), std::end(BUTTONS),
                                  [&](const Button& button) { return button.name == name; });
  return found == std::end(BUTTONS) ? nullptr : found;
}

}  // namespace

void MenuUIShell::createComponents() {
  createMenuBtn(START_BTN, 0);
  createMenuBtn(HIGH_SCORE_BTN, 1);
  createMenuBtn(INSTRUCTIONS_BTN, 2);
  createMenuBtn(SECRET_CODE_BTN, 3);
  createMenuBackBtn();
}

void MenuUIShell::createMenuBtn(const char* buttonName, int place) {
  createButton(buttonName, art(buttonOf(buttonName)->asset), COLUMN.x, COLUMN.y + place * STEP, true);
}

void MenuUIShell::lockBtn(const char* buttonName) {
  if (auto* button = dynamic_cast<common::ButtonComponent*>(childNamed(buttonName))) button->lockMe();
}

void MenuUIShell::onButtonClick(const std::string& buttonName) {
  if (const Button* button = buttonOf(buttonName)) return sendEvent(button->event);
  ArcadeShell::onButtonClick(buttonName);
}

}  // namespace arcade
