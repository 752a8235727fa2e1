/*
 * Fills an exercise tile for a spelling game from the tables in SpellingGameConsts. Picture and
 * summary are looked up separately by game id, and each falls back to an empty string, so a game
 * without entries still gets its title and trophy.
 */
#include "launcher/menu/spellinglaunch/SpellingExerciseNodeGraphic.h"

#include <stdexcept>

#include "common/tools/consts/SpellingGameConsts.h"
#include "launcher/menu/nodes/Exercises.h"

namespace launcher {

using common::SpellingGameConsts;

namespace {

// In design units
constexpr double TEXT_X = 205;
constexpr double SUMMARY_GAP = 5;

// Empty for an unknown game, which the table has reported then.
std::string lookUp(std::string (*table)(int gameId), const DataMenuNode& game) {
  // A node of another type is looked up as game 0.
  const auto* exercise = dynamic_cast<const SpellingExerciseNode*>(&game);
  try {
    return table(exercise ? exercise->gameId() : 0);
  } catch (const std::runtime_error&) {
    return {};
  }
}

}  // namespace

SpellingExerciseNodeGraphic::SpellingExerciseNodeGraphic(common::SpriteRipper* spriteRipper,
                                                         DataMenuNode& game)
    : ExerciseTile(spriteRipper, lookUp(SpellingGameConsts::getSpriteName, game), game.title(), TEXT_X) {
  // Placed below the title's real height, so a title of two lines pushes the summary down.
  const auto preface = addText(titleText().height() + SUMMARY_GAP * scaleAmount(), 4);
  describe(*preface, lookUp(SpellingGameConsts::getGameSummary, game));
  trophy().waitForScoresOf(game);
}

}  // namespace launcher
