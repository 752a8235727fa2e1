#pragma once

#include "arcade/game/QMCamera.h"
#include "stage/events/Ref.h"

namespace turtleknock {

// Moves the camera of a round: over a course that is wider than the screen at first, then as the player
// scrolls. Its game manager owns it.
class TurtleKnockCamera {
 public:
  // Begins the preview of the course when its furthest piece lies outside the width.
  void start(arcade::QMCamera* camera, double furthestX, double width);

  void startScrolling(double speed);
  void stopScrolling() { isScrolling_ = false; }
  void endCoursePreview() { isPreviewing_ = false; }

  // One step; true when the camera has moved.
  bool update();
  double x() const { return camera_ ? camera_->x : 0; }

 private:
  stage::Ref<arcade::QMCamera> camera_;
  // The way to go in the next step.
  double deltaX_ = 0;
  double scrollingSpeed_ = 0;
  int previewSteps_ = 0;
  bool isScrolling_ = false;
  bool isPreviewing_ = false;
};

}  // namespace turtleknock
