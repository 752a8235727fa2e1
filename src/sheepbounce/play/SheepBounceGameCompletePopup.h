#pragma once

#include "arcade/play/GameOverPopupShell.h"
#include "sheepbounce/records/SheepBounceUserDataVO.h"

namespace sheepbounce {

// Shows the score beside the best one as it was before this game.
class SheepBounceGameCompletePopup : public arcade::GameOverPopupShell {
 public:
  // The results are {highScore}.
  explicit SheepBounceGameCompletePopup(const stage::Value& results)
      : highScore_(results.get("highScore").toNumber()) {}

 protected:
  double myScore() const override { return highScore_; }
  double personalBest() const override { return SheepBounceUserDataVO::getInstance().allTimeHighScore(); }

 private:
  double highScore_;
};

}  // namespace sheepbounce
