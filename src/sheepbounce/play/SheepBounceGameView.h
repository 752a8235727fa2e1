#pragma once

#include "arcade/play/GameShell.h"

namespace sheepbounce {

class SheepBounceGameManager;

// The meadow on which the game is played.
class SheepBounceGameView : public arcade::GameShell {
 public:
  static constexpr const char* SHOW_GAME_COMPLETE_POPUP =
      "SheepBounceGameScreenView.showGameCompletePopup";  // {highScore}

  SheepBounceGameManager* sheepBounceGameManager() const;

 protected:
  void initGameManager() override;
  void initInputManager() override;

 private:
  void onGameComplete(const common::CustomEvent& event);
};

}  // namespace sheepbounce
