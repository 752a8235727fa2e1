#pragma once

#include <vector>

#include "visit/Visit.h"

namespace tour {

// One thing that a child does, and what must come of it: `act` throws when it doesn't. A picture is taken
// after each.
struct Step {
  const char* title;
  void (*act)(visit::Visit& visit);
};

// The chapters, in the order of the tour. Each leaves the app as the next one expects it.
std::vector<Step> signingIn();
std::vector<Step> menus();
std::vector<Step> lessons();
std::vector<Step> settings();
std::vector<Step> signingOut();

}  // namespace tour
