#pragma once

#include "arcade/screens/InstructionsShell.h"
#include "arcade/screens/MainMenuShell.h"
#include "arcade/screens/MenuUIShell.h"
#include "arcade/screens/SecretCodeShell.h"

namespace turtleknock {

// The arcade's menus; the game's table tells what stands on them.
using TurtleKnockMainMenuView = arcade::MainMenuShell;
using TurtleKnockInstructionsView = arcade::InstructionsShell;
using TurtleKnockSecretCodeView = arcade::SecretCodeShell;

// The bar over the game's menu screens.
class TurtleKnockMenuUIView : public arcade::MenuUIShell {
 public:
  // Where a level is chosen there is only the way back.
  explicit TurtleKnockMenuUIView(bool needsToHideMenuUI) : needsToHideMenuUI_(needsToHideMenuUI) {}

 protected:
  void createComponents() override {
    if (!needsToHideMenuUI_) {
      createMenuBtn(LEVEL_SELECT_BTN, 0);
      createMenuBtn(INSTRUCTIONS_BTN, 1);
      createMenuBtn(SECRET_CODE_BTN, 2);
    }
    createMenuBackBtn();
  }

 private:
  bool needsToHideMenuUI_;
};

constexpr const char* INSTRUCTIONS[] = {
    "The aim of the game is to rescue all of the turtles by knocking them back into the water.",
    "Before you can play you need to buy tokens. 1 token = 1 attempt at a level.",
    "Use the cross hair to aim your cannon. The cross hair is controlled by the joystick in the lower left.",
    "Aim at strategic locations to knock as many turtles into the water as you can.",
    "A level is completed by knocking all of the turtles into the water.",
    "Points are obtained when an object or turtle is knocked into the water.",
    "Some items will break if hit hard enough.",
};

}  // namespace turtleknock
