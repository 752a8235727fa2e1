#pragma once

#include "arcade/play/HUDShell.h"
#include "turtleknock/rules/TurtleKnockEvents.h"

namespace turtleknock {

// The shots that are left, and the points.
class TurtleKnockHUDView : public arcade::HUDShell {
 public:
  TurtleKnockHUDView() : HUDShell(ITEMS) {}

 private:
  static constexpr arcade::HUDItem ITEMS[] = {
      {.key = TurtleKnockHUDEvents::SHOTS, .iconOrLabel = "Shots"},
      {.key = TurtleKnockHUDEvents::POINTS, .iconOrLabel = "Points", .maxValueWidth = 200}};
};

}  // namespace turtleknock
