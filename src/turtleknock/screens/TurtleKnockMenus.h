#pragma once

#include "arcade/records/SecretCodeConsts.h"
#include "arcade/screens/InstructionsShell.h"
#include "arcade/screens/MainMenuShell.h"
#include "arcade/screens/MenuUIShell.h"
#include "arcade/screens/SecretCodeShell.h"

namespace turtleknock {

class TurtleKnockMainMenuView : public arcade::MainMenuShell {
 protected:
  void buildStage() override;
};

class TurtleKnockInstructionsView : public arcade::InstructionsShell {
 protected:
  void buildStage() override;
  void createComponents() override;
};

class TurtleKnockSecretCodeView : public arcade::SecretCodeShell {
 public:
  TurtleKnockSecretCodeView() : SecretCodeShell(arcade::SecretCodeConsts::TURTLE_KNOCK_CODES_AR) {}

 protected:
  void buildStage() override;
};

// The bar over the game's menu screens.
class TurtleKnockMenuUIView : public arcade::MenuUIShell {
 public:
  // Where a level is chosen there is only the way back.
  explicit TurtleKnockMenuUIView(bool needsToHideMenuUI) : needsToHideMenuUI_(needsToHideMenuUI) {}

 protected:
  void createComponents() override;

 private:
  bool needsToHideMenuUI_;
};

}  // namespace turtleknock
