#pragma once

#include "arcade/records/SecretCodeConsts.h"
#include "arcade/screens/HighScoreShell.h"
#include "arcade/screens/InstructionsShell.h"
#include "arcade/screens/MainMenuShell.h"
#include "arcade/screens/SecretCodeShell.h"

namespace penpen {

class PenpenMainMenuView : public arcade::MainMenuShell {
 protected:
  void buildStage() override;
};

class PenpenInstructionsView : public arcade::InstructionsShell {
 protected:
  void buildStage() override;
  void createComponents() override;
};

class PenpenSecretCodeView : public arcade::SecretCodeShell {
 public:
  PenpenSecretCodeView() : SecretCodeShell(arcade::SecretCodeConsts::PENPEN_CODES_AR) {}

 protected:
  void buildStage() override;
};

class PenpenHighScoreView : public arcade::HighScoreShell {
 protected:
  void buildStage() override;
  void populateAllTimeHighScore() override;
};

}  // namespace penpen
