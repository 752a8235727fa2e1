/*
 * Turns every entry of spelling::PLAYERS into a game for the impatient child, once, while the
 * static objects are set up. The player's own move and mistake do the playing.
 */
#include "child/mash/Game.h"
#include "spelling/Players.h"

namespace mash {

namespace {

// All spelling games share these modules, so only the id in the exercise tells them apart.
bool isPlayed(visit::Visit& visit, int gameId) {
  const std::string module = visit.module();
  return (module == "SpellingModule" || module == "ExerciseResultsModule") &&
         common::SharedMasterExerciseVO::getInstance().spellingGameId == gameId;
}

// Named after their ids.
std::vector<GameEntry> enterSpellingGames() {
  std::vector<GameEntry> entries;
  for (const spelling::Player& player : spelling::PLAYERS) {
    // The function pointer is copied into the inner lambda, which outlives this one. The exercise
    // is fetched anew at each call.
    const auto playedBy = [](auto* action) {
      return [action](visit::Visit& visit) {
        action(visit.child(), common::SharedMasterExerciseVO::getInstance());
      };
    };
    // These lambdas refer to the element of PLAYERS itself, not to a copy.
    entries.emplace_back(
        Game{.name = std::to_string(player.gameId),
             .open = [&player](visit::Visit& visit) { visit.openSpellingGame(player.gameId); },
             .isOpen = [&player](visit::Visit& visit) { return isPlayed(visit, player.gameId); },
             .move = playedBy(player.move),
             .mistake = playedBy(player.mistake)});
  }
  return entries;
}

const std::vector<GameEntry> entries = enterSpellingGames();

}  // namespace

}  // namespace mash
