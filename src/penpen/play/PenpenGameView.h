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
  // A level is completed, and another one follows.
  bool isBetweenLevels() const { return !levelResults_.isNone(); }
  // The student goes. Between two levels the score counts as it is shown.
  void leave();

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
  // Between two levels.
  stage::Value levelResults_;
};

}  // namespace penpen
