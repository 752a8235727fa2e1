#pragma once

#include "arcade/screens/ArcadeMenuShell.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "common/tools/objects/ArcadeLeaderboardObject.h"

namespace arcade {

// A game's high scores: the five best of the school, and the student's own best.
class HighScoreShell : public ArcadeMenuShell {
 public:
  std::string_view viewName() const override { return common::ViewNamesConsts::ARCADE_HIGH_SCORE_VIEW; }

  // Once they are there.
  void showLeaderboard(const std::vector<common::ArcadeLeaderboardObject>& leaders);
  // Writes the student's best into the line below.
  void populateAllTimeHighScore();

 protected:
  void createComponents() override;

 private:
  void writeRow(const std::array<std::string, 3>& cells, double y);

  stage::Ref<common::FteTextComponent> allTimeHighScoreTextComponent_;
};

}  // namespace arcade
