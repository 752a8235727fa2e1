#pragma once

#include "arcade/screens/ArcadeMediator.h"

namespace arcade {

// Base of the mediator of the bar over a game. Pause and the way back hold the game until the student
// answers; another message may have come in front of the question, so any answer but the Yes to leaving goes
// on.
class UIMediator : public ArcadeMediator {
 public:
  static constexpr const char* NAME = "UIMediator";

  explicit UIMediator(common::QMView* view, std::string mediatorName = NAME);

 protected:
  void onBackBtnClicked() override;
  // The student wants to leave the game.
  virtual void leaveGame() { sendNotification(ArcadeModuleFacade::LOAD_MAIN_MENU_VIEW); }

  void handlePopupOkClick(const std::string&) override { resume(); }
  void handlePopupNoClick(const std::string&) override { resume(); }
  void handlePopupCancelClick(const std::string&) override { resume(); }

 private:
  void onPauseBtnClicked();
  void pause();
  void resume();

  bool isPaused_ = false;
};

}  // namespace arcade
