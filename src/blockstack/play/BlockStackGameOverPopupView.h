#pragma once

#include "arcade/play/GameOverPopupShell.h"
#include "blockstack/records/BlockStackUserDataVO.h"

namespace blockstack {

// Shows the height of the tower beside the best one as it was before this game.
class BlockStackGameOverPopupView : public arcade::GameOverPopupShell {
 public:
  // The results are {bestTowerHeight}.
  explicit BlockStackGameOverPopupView(const stage::Value& results)
      : bestTowerHeight_(results.get("bestTowerHeight").toNumber()) {}

 protected:
  double myScore() const override { return bestTowerHeight_; }
  double personalBest() const override { return BlockStackUserDataVO::getInstance().allTimeHighScore(); }
  std::string formattedMyScore() const override { return GameOverPopupShell::formattedMyScore() + "m"; }
  std::string formattedPersonalBest() const override {
    return GameOverPopupShell::formattedPersonalBest() + "m";
  }

 private:
  double bestTowerHeight_;
};

}  // namespace blockstack
