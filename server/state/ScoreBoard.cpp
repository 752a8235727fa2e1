#include "server/state/ScoreBoard.h"

#include "server/state/Database.h"

void ScoreBoard::add(int game, const ArcadeScore& score) {
  database_.run(
      "INSERT INTO arcade_scores VALUES (?, ?, ?, ?) ON CONFLICT DO UPDATE "
      "SET score = excluded.score, time = excluded.time WHERE excluded.score > score",
      {score.player, game, score.score, score.time});
}

std::vector<ArcadeScore> ScoreBoard::best(int game) const {
  std::vector<ArcadeScore> scores;
  for (const auto& row : database_.run(
           "SELECT student, score, time FROM arcade_scores WHERE game = ? ORDER BY score DESC, time",
           {game})) {
    scores.push_back({static_cast<int>(row.number(0)), static_cast<int>(row.number(1)), row.number(2)});
  }
  return scores;
}
