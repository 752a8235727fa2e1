#pragma once

#include "stage/drawing/Geometry.h"
#include "stage/events/Event.h"

namespace stage {

// Sent by a gesture; its target is the gesture.
class GestureEvent : public Event {
 public:
  static constexpr std::string_view RECOGNISED = "gestureRecognised";
  // Pans only: a further step, and the release.
  static constexpr std::string_view CHANGED = "gestureChanged";
  static constexpr std::string_view ENDED = "gestureEnded";

  GestureEvent(std::string_view type, Point offset) : Event(type), offset_(offset) {}

  std::unique_ptr<Event> clone() const override { return std::unique_ptr<Event>(new GestureEvent(*this)); }
  // Stage pixels. A pan: the movement since its last event. A swipe: all of it, 0 across its direction.
  Point offset() const { return offset_; }

 private:
  GestureEvent(const GestureEvent&) = default;

  Point offset_;
};

}  // namespace stage
