#pragma once

#include "child/visit/Visit.h"
#include "spelling/Players.h"

namespace mash {

// Somebody who knows how it goes on, in whichever spelling game is open.
inline void playOn(visit::Visit& visit) {
  const auto& exercise = common::SharedMasterExerciseVO::getInstance();
  for (const spelling::Player& player : spelling::PLAYERS)
    if (player.gameId == exercise.spellingGameId) player.move(visit.child(), exercise);
}

}  // namespace mash
