#pragma once

#include <functional>
#include <vector>

#include "child/visit/Visit.h"

namespace tour {

// One thing that a child does, and what must come of it: `act` throws when it doesn't. A picture is taken
// after each.
struct Step {
  const char* title;
  std::function<void(visit::Visit& visit)> act;
};

// A visit of its own, from the login screen on. Each stands in a file of its own below chapters/ and enters
// itself in the list; the file's name is the chapter's.
struct Chapter {
  const char* name;
  std::vector<Step> steps;
  // Walked a second time on a tablet, for what is laid out differently there.
  bool alsoOnTablet = false;
  // Walked in a hidden window, where every frame is drawn; the window must show what the pictures show.
  bool inWindow = false;

  // Sorted by name.
  static const std::vector<Chapter>& all();
};

// static const tour::Entry entry({.name = "Shop", .steps = {…}});
class Entry {
 public:
  explicit Entry(Chapter chapter);
};

}  // namespace tour
