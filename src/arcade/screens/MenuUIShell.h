#pragma once

#include "arcade/screens/ArcadeShell.h"

namespace arcade {

// The bar over every menu screen: a column of buttons and the way back. A game with another column overrides
// createComponents().
class MenuUIShell : public ArcadeShell {
 public:
  static constexpr const char* START_BTN_CLICKED = "MainMenuShell.startBtnClicked";
  static constexpr const char* HIGH_SCORE_BTN_CLICKED = "MainMenuShell.highScoreBtnClicked";
  static constexpr const char* INSTRUCTIONS_BTN_CLICKED = "MainMenuShell.instructionsBtnClicked";
  static constexpr const char* SECRET_CODE_BTN_CLICKED = "MainMenuShell.secretCodeBtnClicked";
  static constexpr const char* LEVEL_SELECT_BTN_CLICKED = "MainMenuShell.levelSelectBtnClicked";

  static constexpr const char* START_BTN = "startBtn";
  static constexpr const char* HIGH_SCORE_BTN = "highScoreBtn";
  static constexpr const char* INSTRUCTIONS_BTN = "instructionsBtn";
  static constexpr const char* SECRET_CODE_BTN = "secretCodeBtn";
  static constexpr const char* LEVEL_SELECT_BTN = "levelSelectBtn";

  // Does nothing for a button that the bar doesn't have.
  void lockBtn(const char* buttonName);

 protected:
  void buildStage() override { createComponents(); }
  virtual void createComponents();
  // The column's places count from 0, from the top.
  void createMenuBtn(const char* buttonName, int place);
  void createMenuBackBtn() { createBackBtn(art("UiBtnBack"), 40, 35); }
  void onButtonClick(const std::string& buttonName) override;
};

}  // namespace arcade
