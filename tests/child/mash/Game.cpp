#include "child/mash/Game.h"

#include <algorithm>

namespace mash {

namespace {

std::vector<Game>& games() {
  static std::vector<Game> all;
  return all;
}

}  // namespace

const Game* Game::find(const std::string& name) {
  const auto found =
      std::find_if(games().begin(), games().end(), [&](const Game& game) { return game.name == name; });
  return found == games().end() ? nullptr : &*found;
}

GameEntry::GameEntry(Game game) { games().push_back(std::move(game)); }

}  // namespace mash
