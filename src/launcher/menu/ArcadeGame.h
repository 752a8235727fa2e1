#pragma once

#include <vector>

namespace launcher {

// An arcade game as the menu offers it.
struct ArcadeGame {
  // As in common::ArcadeConsts
  const char* title;
  const char* loadNotification;
  // Pictures of the menu's ripper.
  const char* island;
  const char* label;

  // Those whose modules are there, in the order of their islands.
  static std::vector<ArcadeGame> built();
};

}  // namespace launcher
