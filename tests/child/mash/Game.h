#pragma once

#include <functional>
#include <string>
#include <vector>

#include "child/visit/Visit.h"

namespace mash {

// A game that the impatient child knows. Those of a module stand in a file of their own below games/ and
// enter themselves in the list; tests/CMakeLists.txt gives each of them a test.
struct Game {
  using Action = std::function<void(visit::Visit& visit)>;

  std::string name;
  // From any menu.
  Action open;
  // Whether it is this one that is played, or whose results are shown.
  std::function<bool(visit::Visit& visit)> isOpen;
  // What somebody does who knows how it goes on, and somebody who doesn't. They are called at any time, and
  // throw when nothing can be done now.
  Action move;
  Action mistake;
  // The buttons at its end: they stand there just then.
  const char* again = "ExerciseResultsShell.RepeatBtn";
  const char* leave = "ExerciseResultsShell.ExitBtn";
  bool hasEnd = true;

  // None of that name.
  static const Game* find(const std::string& name);
  // In the order of their names.
  static std::vector<const Game*> all();
};

// static const mash::GameEntry entry({.name = "penpen", …});
class GameEntry {
 public:
  explicit GameEntry(Game game);
};

// Clicks on the first of these buttons that is shown; false when none is.
bool press(visit::Visit& visit, std::initializer_list<const char*> buttons);

}  // namespace mash
