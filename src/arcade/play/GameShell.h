#pragma once

#include "arcade/game/QMGameView.h"
#include "arcade/records/ArcadeUserDataVOShell.h"
#include "common/tools/consts/ViewNamesConsts.h"

namespace arcade {

// Base of the game screens of the arcade.
class GameShell : public QMGameView {
 public:
  // The score of a play that is over, for the leaderboard.
  static constexpr const char* SAVE_HIGH_SCORE_FOR_LEADERBOARD = "GameShell.SaveHighScoreForLeaderboard";

  // What the game keeps of the student has changed.
  static constexpr const char* SAVE_USER_DATA = "GameShell.SaveUserData";

  std::string_view viewName() const override { return common::ViewNamesConsts::ARCADE_GAME_VIEW; }

 protected:
  // At the end of a play, once the popup has read the old best.
  void saveScore(ArcadeUserDataVOShell& record, std::uint32_t score) {
    record.setAllTimeHighScore(score);
    sendEvent(SAVE_USER_DATA);
    sendCustomEvent(SAVE_HIGH_SCORE_FOR_LEADERBOARD, score);
  }
};

}  // namespace arcade
