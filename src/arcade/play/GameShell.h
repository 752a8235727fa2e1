#pragma once

#include "arcade/game/QMGameView.h"
#include "common/consts/ViewNamesConsts.h"

namespace arcade {

// Base of the game screens of the arcade.
class GameShell : public QMGameView {
 public:
  // The score of a play that is over, for the leaderboard.
  static constexpr const char* SAVE_HIGH_SCORE_FOR_LEADERBOARD = "GameShell.SaveHighScoreForLeaderboard";

  std::string_view viewName() const override { return common::ViewNamesConsts::ARCADE_GAME_VIEW; }
};

}  // namespace arcade
