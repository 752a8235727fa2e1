#pragma once

#include "minigames/shell/MinigameShell.h"

namespace minigames {

// The screen of each minigame.
struct MinigameClassNameRetriever {
  // None, with a report, for an id that no game has.
  static stage::Ref<MinigameShell> retrieveClass(int gameId);
};

}  // namespace minigames
