/*
 * Fills the game's menu screens: main menu, instructions, secret codes and the bar over them. Each
 * buildStage creates the background before it calls its shell, so that the shell's own parts come
 * after it and are not covered.
 */
#include "turtleknock/screens/TurtleKnockMenus.h"

namespace turtleknock {

namespace {

constexpr const char* BACKGROUND = "TurtleKnockMenuBackground";

constexpr const char* INSTRUCTIONS[] = {
    "The aim of the game is to rescue all of the turtles by knocking them back into the water.",
    "Before you can play you need to buy tokens. 1 token = 1 attempt at a level.",
    "Use the cross hair to aim your cannon. The cross hair is controlled by the joystick in the lower left.",
    "Aim at strategic locations to knock as many turtles into the water as you can.",
    "A level is completed by knocking all of the turtles into the water.",
    "Points are obtained when an object or turtle is knocked into the water.",
    "Some items will break if hit hard enough.",
};

}  // namespace

void TurtleKnockMainMenuView::buildStage() {
  createBackground(art(BACKGROUND));
  MainMenuShell::buildStage();
  // Made after the shell's parts, with its corner at 153, 194.
  createStaticSprite("TurtleKnockMainMenuView.mainMenuImage", art("assets.turtleknock.MainMenuImage"), 153,
                     194);
}

void TurtleKnockInstructionsView::buildStage() {
  createBackground(art(BACKGROUND));
  InstructionsShell::buildStage();
}

// The whole array goes to the panel, so the lines keep the order in which they stand above.
void TurtleKnockInstructionsView::createComponents() {
  createInstructionPanel(art("InstructionsPanelAIR"), INSTRUCTIONS);
}

void TurtleKnockSecretCodeView::buildStage() {
  createBackground(art(BACKGROUND));
  SecretCodeShell::buildStage();
}

// The second argument numbers the buttons' places from 0. The back button is made in either case,
// so a screen with the others hidden can still be left.
void TurtleKnockMenuUIView::createComponents() {
  if (!needsToHideMenuUI_) {
    createMenuBtn(LEVEL_SELECT_BTN, 0);
    createMenuBtn(INSTRUCTIONS_BTN, 1);
    createMenuBtn(SECRET_CODE_BTN, 2);
  }
  createMenuBackBtn();
}

}  // namespace turtleknock
