#pragma once

#include <cstdint>
#include <vector>

class Database;

struct ArcadeScore {
  int player;
  int score;
  std::int64_t time;
};

// The players' best scores in the arcade games.
class ScoreBoard {
 public:
  explicit ScoreBoard(Database& database) : database_(database) {}

  // Keeps the better one of this score and the player's best so far.
  void add(int game, const ArcadeScore& score);
  // Highest first.
  std::vector<ArcadeScore> best(int game) const;

 private:
  Database& database_;
};
