#pragma once

#include "arcade/screens/HighScoreShell.h"
#include "arcade/screens/InstructionsShell.h"
#include "arcade/screens/MainMenuShell.h"
#include "arcade/screens/SecretCodeShell.h"

namespace blockstack {

class BlockStackMainMenuView : public arcade::MainMenuShell {
 protected:
  void buildStage() override;
};

class BlockStackInstructionsView : public arcade::InstructionsShell {
 protected:
  void buildStage() override;
  void createComponents() override;
};

class BlockStackHighScoreView : public arcade::HighScoreShell {
 protected:
  void buildStage() override;
  void populateAllTimeHighScore() override;
  std::string formatScore(const std::string& score) const override { return score + "m"; }
};

class BlockStackSecretCodeView : public arcade::SecretCodeShell {
 public:
  BlockStackSecretCodeView() : SecretCodeShell(arcade::SecretCodeConsts::BLOCKSTACK_CODES_AR) {}

 protected:
  void buildStage() override;
};

}  // namespace blockstack
