#pragma once

#include "arcade/screens/HighScoreShell.h"
#include "arcade/screens/InstructionsShell.h"
#include "arcade/screens/MainMenuShell.h"
#include "arcade/screens/SecretCodeShell.h"

namespace sheepbounce {

class SheepBounceMainMenuView : public arcade::MainMenuShell {
 protected:
  void buildStage() override;
};

class SheepBounceInstructionsView : public arcade::InstructionsShell {
 protected:
  void buildStage() override;
  void createComponents() override;
};

class SheepBounceHighScoreView : public arcade::HighScoreShell {
 protected:
  void buildStage() override;
  void populateAllTimeHighScore() override;
};

class SheepBounceSecretCodeView : public arcade::SecretCodeShell {
 public:
  SheepBounceSecretCodeView() : SecretCodeShell(arcade::SecretCodeConsts::SHEEP_CODES_AR) {}

 protected:
  void buildStage() override;
  // Three of the sheep are milestones.
  void unlockAccomplishment(const std::string& code) override;
};

}  // namespace sheepbounce
