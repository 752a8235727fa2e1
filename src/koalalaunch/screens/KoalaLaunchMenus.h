#pragma once

#include "arcade/play/HUDShell.h"
#include "arcade/screens/HighScoreShell.h"
#include "arcade/screens/InstructionsShell.h"
#include "arcade/screens/MainMenuShell.h"
#include "arcade/screens/SecretCodeShell.h"
#include "koalalaunch/game/KoalaLaunchGameManager.h"

namespace koalalaunch {

// The arcade's menus; the game's table tells what stands on them.
using KoalaLaunchMainMenuView = arcade::MainMenuShell;
using KoalaLaunchInstructionsView = arcade::InstructionsShell;
using KoalaLaunchHighScoreView = arcade::HighScoreShell;

// It has a button of its own.
class KoalaLaunchSecretCodeView : public arcade::SecretCodeShell {
  void createComponents() override {
    createSubmitBtn(art("SubmitBtn"));
    SecretCodeShell::createComponents();
  }
};

// Hears how many fruits are left, and shows nothing.
class KoalaLaunchHUDView : public arcade::HUDShell {
 public:
  KoalaLaunchHUDView() : HUDShell(ITEMS) {}

 private:
  static constexpr arcade::HUDItem ITEMS[] = {{.key = KoalaLaunchGameManager::GOAL_COUNT}};
};

}  // namespace koalalaunch
