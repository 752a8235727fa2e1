#pragma once

#include "arcade/play/GameOverPopupShell.h"

namespace turtleknock {

// Closes a round: with score and stars when the level is passed, else with an angry turtle.
class TKEndOfRoundPopupView : public arcade::GameOverPopupShell {
 public:
  static constexpr const char* NEXT_LEVEL_BTN_CLICK = "TKEndOfRoundPopupView.NextLevelBtnClick";

  // The results are {points}.
  TKEndOfRoundPopupView(const stage::Value& resultObj, bool userPassedRound)
      : points_(resultObj.get("points").toNumber()), userPassedRound_(userPassedRound) {}

 protected:
  void buildStage() override;
  void createButtons() override;
  void createText() override;
  double myScore() const override { return points_; }
  using GameOverPopupShell::onButtonClick;
  void onButtonClick(const std::string& buttonName) override;

 private:
  void createStars();

  double points_;
  bool userPassedRound_;
};

}  // namespace turtleknock
