#pragma once

#include "common/tools/Singleton.h"
#include "common/tools/consts/MinigameConsts.h"

namespace minigames {

// Which minigame is played, by its id in MinigameConsts, and the score of the last one that ended.
class MinigameModuleVO : public common::Singleton<MinigameModuleVO> {
 public:
  explicit MinigameModuleVO(Token) {}

  int gameID() const { return gameID_; }
  void populateVO(int gameID) { gameID_ = gameID; }

  int score = 0;

 private:
  int gameID_ = common::MinigameConsts::ID_RANDOM_GAME;
};

}  // namespace minigames
