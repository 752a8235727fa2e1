/*
 * Collects the next move in deltaX_, from the preview's first jump, the player's scrolling or the
 * preview's slow way back, and lets update carry it out if the camera stays within its limits.
 */
#include "turtleknock/game/TurtleKnockCamera.h"

#include <utility>

#include "turtleknock/rules/TurtleKnockGameRules.h"

namespace turtleknock {

using Rules = TurtleKnockGameRules;

void TurtleKnockCamera::start(arcade::QMCamera* camera, double furthestX, double width) {
  camera_ = camera;
  isPreviewing_ = furthestX > width;
  // With the furthest piece at 1500 and a width of 1000 this is 500 plus the buffer.
  if (isPreviewing_) deltaX_ = furthestX + Rules::AUTO_PAN_X_BUFFER - width;
}

void TurtleKnockCamera::startScrolling(double speed) {
  isScrolling_ = true;
  scrollingSpeed_ = speed;
  isPreviewing_ = false;
}

bool TurtleKnockCamera::update() {
  if (!camera_) return false;
  if (isScrolling_)
    deltaX_ += scrollingSpeed_;
  else if (isPreviewing_ && ++previewSteps_ > Rules::COURSE_PREVIEW_DELAY)
    deltaX_ -= Rules::AUTO_PAN_SPEED;

  // Cleared even when the move is refused, so a step beyond a limit is dropped whole and not made
  // up later.
  const double way = std::exchange(deltaX_, 0);
  const double destination = x() + way;
  const bool moves = way != 0 && destination >= Rules::MIN_CAMERA_X && destination <= Rules::MAX_CAMERA_X;
  if (moves) camera_->moveX(way);
  if (x() < Rules::MIN_AUTO_PAN_X) isPreviewing_ = false;
  return moves;
}

}  // namespace turtleknock
