#pragma once

#include "stage/input/PointEvent.h"

namespace stage {

// The mouse wheel was turned over the target, with no button held. Whoever is scrolled by it takes it. What
// goes up and down listens in capture, so that it comes before the rows in it.
class WheelEvent : public PointEvent {
 public:
  static constexpr std::string_view TURNED = "wheelTurned";

  WheelEvent(Point stagePoint, int notches) : PointEvent(TURNED, true, stagePoint), notches_(notches) {}

  std::unique_ptr<Event> clone() const override { return std::unique_ptr<Event>(new WheelEvent(*this)); }
  // More than 0 towards the start of what is scrolled, less than 0 towards its end; never 0.
  int notches() const { return notches_; }

  // Nobody further hears it.
  void take() {
    taken_ = true;
    stopPropagation();
  }
  bool taken() const { return taken_; }

 private:
  WheelEvent(const WheelEvent&) = default;

  int notches_;
  bool taken_ = false;
};

}  // namespace stage
