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

std::vector<const Game*> Game::all() {
  std::vector<const Game*> all;
  for (const Game& game : games()) all.push_back(&game);
  std::sort(all.begin(), all.end(), [](const Game* a, const Game* b) { return a->name < b->name; });
  return all;
}

GameEntry::GameEntry(Game game) { games().push_back(std::move(game)); }

bool press(visit::Visit& visit, std::initializer_list<const char*> buttons) {
  for (const char* button : buttons) {
    if (!visit.sees(button)) continue;
    visit.child().click(button);
    return true;
  }
  return false;
}

}  // namespace mash
