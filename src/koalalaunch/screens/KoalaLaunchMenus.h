#pragma once

#include "arcade/play/HUDShell.h"
#include "arcade/screens/HighScoreShell.h"
#include "arcade/screens/InstructionsShell.h"
#include "arcade/screens/MainMenuShell.h"
#include "arcade/screens/SecretCodeShell.h"
#include "koalalaunch/game/KoalaLaunchGameManager.h"

namespace koalalaunch {

class KoalaLaunchMainMenuView : public arcade::MainMenuShell {
 protected:
  void buildStage() override;
};

class KoalaLaunchInstructionsView : public arcade::InstructionsShell {
 protected:
  void buildStage() override;
};

class KoalaLaunchHighScoreView : public arcade::HighScoreShell {
 protected:
  void buildStage() override;
  void populateAllTimeHighScore() override;
};

class KoalaLaunchSecretCodeView : public arcade::SecretCodeShell {
 public:
  KoalaLaunchSecretCodeView() : SecretCodeShell(arcade::SecretCodeConsts::KOALA_LAUNCH_CODES_AR) {}

 protected:
  void buildStage() override;
  void createComponents() override;
};

// Hears how many fruits are left, and shows nothing.
class KoalaLaunchHUDView : public arcade::HUDShell {
 public:
  KoalaLaunchHUDView() : HUDShell(ITEMS) {}

 private:
  static constexpr arcade::HUDItem ITEMS[] = {{.key = KoalaLaunchGameManager::GOAL_COUNT}};
};

}  // namespace koalalaunch
