#pragma once

#include "stage/drawing/Geometry.h"
#include "stage/events/Event.h"

namespace stage {

// Something that happened at a point of the stage.
class PointEvent : public Event {
 public:
  Point stagePoint() const { return stagePoint_; }
  // The same point in the axes of the object whose listener runs.
  Point point() const;

 protected:
  PointEvent(std::string_view type, bool bubbles, Point stagePoint)
      : Event(type, bubbles), stagePoint_(stagePoint) {}
  PointEvent(const PointEvent&) = default;

 private:
  Point stagePoint_;
};

}  // namespace stage
