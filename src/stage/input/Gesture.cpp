#include "stage/input/Gesture.h"

#include "stage/input/Gestures.h"

namespace stage {

Gesture::Gesture(Rank rank, Container* object) : rank_(rank) { attachTo(object); }

void Gesture::attachTo(Container* object) {
  detach();
  object_ = object;
  if (object) Gestures::instance().add(this);
}

void Gesture::detach() {
  if (!object_) return;
  object_ = nullptr;
  Gestures::instance().forget(this);
}

bool Gesture::heard() const {
  return hasEventListener(GestureEvent::RECOGNISED) || hasEventListener(GestureEvent::CHANGED) ||
         hasEventListener(GestureEvent::ENDED);
}

Point Gesture::along(Point offset, Directions directions) {
  const bool x = directions & (offset.x < 0 ? LEFT : RIGHT);
  const bool y = directions & (offset.y < 0 ? UP : DOWN);
  return {x ? offset.x : 0, y ? offset.y : 0};
}

}  // namespace stage
