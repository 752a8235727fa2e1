#pragma once

namespace turtleknock {

// What the game tells its HUD.
struct TurtleKnockHUDEvents {
  static constexpr const char* SHOTS = "TurtleKnockHUDEvents.shots";
  static constexpr const char* POINTS = "TurtleKnockHUDEvents.points";
};

// What the controls tell the game.
struct TurtleKnockUIEvents {
  // {crosshairPos: [x, y]}, in screen pixels.
  static constexpr const char* MOVE_CROSSHAIR = "TurtleKnockUIEvents.MoveCrossHair";
  static constexpr const char* FIRE_CANNON = "TurtleKnockUIEvents.FireCannon";
  // {crosshairDeltaX}, the camera's way in each step.
  static constexpr const char* START_VARIABLE_SPEED_SCROLL = "TurtleKnockUIEvents.StartVariableSpeedScroll";
  static constexpr const char* STOP_SCROLLING = "TurtleKnockUIEvents.StopScrolling";
};

}  // namespace turtleknock
