#pragma once

#include <string>

#include "stage/values/Value.h"

namespace customspelling {

// How the student has done in one spelling game on one list.
class CSGameObject {
 public:
  explicit CSGameObject(int gameId) : gameId_(gameId) {}
  // As the server sends it.
  explicit CSGameObject(const stage::Value& game)
      : gameId_(game.get("game_id").toInteger()),
        numAttempts_(game.get("num_attempts").toInteger()),
        bestScore_(game.get("best_score").toInteger()),
        trophy_(game.get("trophy").text()) {}

  int gameId() const { return gameId_; }
  int numAttempts() const { return numAttempts_; }
  // In percent
  int bestScore() const { return bestScore_; }
  // A name of TrophyAssignmentTool, or empty.
  const std::string& trophy() const { return trophy_; }

 private:
  int gameId_;
  int numAttempts_ = 0;
  int bestScore_ = 0;
  std::string trophy_;
};

}  // namespace customspelling
