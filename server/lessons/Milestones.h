#pragma once

#include <string>
#include <string_view>

// What a player gets for reaching a point of a game, or a segment of the prize wheel.
struct Milestone {
  std::string_view game;
  std::string_view name;
  int credits;
  std::string_view badge;   // empty = none
  std::string_view unlock;  // empty = nothing

  // The prize wheel, and the minigames that it leads to, use up a spin; other games give each award once.
  bool takesSpin() const;
  // An item of the shop in place of the credits, as long as there is one.
  bool givesItem() const;
};

// Null for an unknown one.
const Milestone* findMilestone(const std::string& game, const std::string& name);
