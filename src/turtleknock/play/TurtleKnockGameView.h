#pragma once

#include "arcade/play/GameShell.h"

namespace turtleknock {

class TurtleKnockGameManager;

// The screen on which a level is played.
class TurtleKnockGameView : public arcade::GameShell {
 public:
  static constexpr const char* SHOW_LEVEL_FAILED_POPUP = "TurtleKnockGameView.showLevelFailedPopup";
  static constexpr const char* SHOW_LEVEL_COMPLETE_POPUP = "TurtleKnockGameView.showLevelCompletePopup";

  TurtleKnockGameManager* turtleKnockGameManager() const;

 protected:
  void initGameManager() override;
  void preState() override;

 private:
  void onLevelFailed(const common::CustomEvent& event) { endRound(SHOW_LEVEL_FAILED_POPUP, event); }
  void onLevelComplete(const common::CustomEvent& event) { endRound(SHOW_LEVEL_COMPLETE_POPUP, event); }
  void endRound(const char* popupEvent, const common::CustomEvent& event);
  void onWorldComplete(const common::CustomEvent& event);
};

}  // namespace turtleknock
