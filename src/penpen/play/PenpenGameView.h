#pragma once

#include "arcade/play/GameShell.h"
#include "common/tools/events/CustomEvent.h"

namespace penpen {

class PenpenGameManager;

// The screen on which the game is played. It stands still when a level or the play is over.
class PenpenGameView : public arcade::GameShell {
 public:
  // With the results that the game manager tells.
  static constexpr const char* SHOW_GAME_OVER_POPUP = "PenpenGameView.showGameOverPopup";
  static constexpr const char* SHOW_LEVEL_COMPLETE_POPUP = "PenpenGameView.showLevelCompletePopup";
  static constexpr const char* SHOW_GAME_COMPLETE_POPUP = "PenpenGameView.showGameCompletePopup";

  PenpenGameManager* penpenGameManager() const;

  void startNextLevel();
  // The student goes, with the results of a completed level.
  void leaveAfterLevel(const stage::Value& results);

 protected:
  void initGameManager() override;
  void initInputManager() override;
  void viewEnterFrameLoop(stage::Event& event) override;

 private:
  void onResetCamera() { camera->x = camera->y = 0; }
  void onRanOutOfLives(const common::CustomEvent& event);
  void onLevelComplete(const common::CustomEvent& event);
  void onGameComplete(const common::CustomEvent& event);
  void onSaveGameCompleteAccomplishments(const common::CustomEvent& event);
  void pauseAndShow(const char* popupEvent, const common::CustomEvent& event);
  void savePoints(const stage::Value& results);

  bool gamePlayIsPaused_ = false;
};

}  // namespace penpen
