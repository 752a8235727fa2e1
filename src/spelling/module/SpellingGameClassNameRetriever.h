#pragma once

#include "spelling/games/SpellingShell.h"

namespace spelling {

// Knows the screen of each game.
struct SpellingGameClassNameRetriever {
  // A new one; none, with a report, for a game that has no screen.
  static stage::Ref<SpellingShell> retrieveClass(int gameId);
};

}  // namespace spelling
