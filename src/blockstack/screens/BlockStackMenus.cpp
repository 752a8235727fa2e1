#include "blockstack/screens/BlockStackMenus.h"

#include "blockstack/records/BlockStackUserDataVO.h"

namespace blockstack {

namespace {

constexpr const char* BACKGROUND = "BlockStackMenuBackground";

constexpr const char* INSTRUCTIONS[] = {
    "The aim of the game is to stack blocks as high as you can.",
    "The bird will fly each block across the screen one at a time.",
    "When the bird is in position, tap the screen to drop the block.",
    "If 10 or more blocks fall in the water you lose.",
};

}  // namespace

void BlockStackMainMenuView::buildStage() {
  createBackground(art(BACKGROUND));
  MainMenuShell::buildStage();
  createStaticSprite("BlockStackMainMenuView.mainMenuImage", art("assets.blockstack.MainMenuImage"), 40, 240);
}

void BlockStackInstructionsView::buildStage() {
  createBackground(art(BACKGROUND));
  InstructionsShell::buildStage();
}

void BlockStackInstructionsView::createComponents() {
  createInstructionPanel(art("assets.blockstack.InstructionsPanel"), INSTRUCTIONS);
}

void BlockStackHighScoreView::buildStage() {
  createBackground(art(BACKGROUND));
  HighScoreShell::buildStage();
}

void BlockStackHighScoreView::populateAllTimeHighScore() {
  allTimeHighScoreTextComponent->setText(
      "My High Score: " + std::to_string(BlockStackUserDataVO::getInstance().allTimeHighScore()) + "m");
}

void BlockStackSecretCodeView::buildStage() {
  createBackground(art(BACKGROUND));
  SecretCodeShell::buildStage();
}

}  // namespace blockstack
