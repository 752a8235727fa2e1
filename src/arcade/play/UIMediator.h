#pragma once

#include "arcade/screens/ArcadeMediator.h"

namespace arcade {

// Base of the mediator of the bar over a game. The game stands still for as long as a popup covers it: one
// that the bar asked for by Pause or the way back, or any other.
class UIMediator : public ArcadeMediator {
 public:
  static constexpr const char* NAME = "UIMediator";

  explicit UIMediator(common::QMView* view, std::string mediatorName = NAME);

 protected:
  void onBackBtnClicked() override;
  // The student wants to leave the game.
  virtual void leaveGame() { sendNotification(ArcadeModuleFacade::LOAD_MAIN_MENU_VIEW); }
  // The student wants to play again. The old game is left when the questions about that lead to no new one.
  void endGame() { isOver_ = true; }

 private:
  void onPauseBtnClicked();
  void watchPopups();
  bool isBelowPopup() const;
  void pause();
  void resume();

  bool isPaused_ = false;
  bool isOver_ = false;
};

}  // namespace arcade
