/*
 * Dresses the arcade's menus for the koala game: a screen makes its own background or button
 * first, and the shell then builds the rest.
 */
#include "koalalaunch/screens/KoalaLaunchMenus.h"

#include "koalalaunch/records/KoalaLaunchUserDataVO.h"

namespace koalalaunch {

void KoalaLaunchMainMenuView::buildStage() {
  createBackground(art("MainMenuBackground"));
  MainMenuShell::buildStage();
}

void KoalaLaunchInstructionsView::buildStage() {
  createBackground(art("InstructionsBackground"));
  InstructionsShell::buildStage();
}

void KoalaLaunchHighScoreView::buildStage() {
  createBackground(art("HighScoreBackground"));
  HighScoreShell::buildStage();
}

void KoalaLaunchHighScoreView::populateAllTimeHighScore() {
  // The number is written without separators, so 12500 reads "My High Score: 12500".
  allTimeHighScoreTextComponent->setText(
      "My High Score: " + std::to_string(KoalaLaunchUserDataVO::getInstance().allTimeHighScore()));
}

void KoalaLaunchSecretCodeView::buildStage() {
  createBackground(art("SecretCodeBackground"));
  SecretCodeShell::buildStage();
}

void KoalaLaunchSecretCodeView::createComponents() {
  // Made before the shell's own components, so the button exists when they are created.
  createSubmitBtn(art("SubmitBtn"));
  SecretCodeShell::createComponents();
}

}  // namespace koalalaunch
