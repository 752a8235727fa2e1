#include "stage/input/Drag.h"

#include "stage/display/Container.h"
#include "stage/input/Pointer.h"

namespace stage {

void Drag::start(DisplayObject* object, const std::optional<Rectangle>& within) {
  object_ = object;
  within_ = within;
  if (!object) return;
  const Point origin = object->toStage({});
  const Point pointer = Pointer::instance().position();
  grip_ = {origin.x - pointer.x, origin.y - pointer.y};
}

void Drag::follow(Point pointer) {
  DisplayObject* object = object_.get();
  if (!object) return;
  const Point origin{pointer.x + grip_.x, pointer.y + grip_.y};
  Point place = object->parent() ? object->parent()->fromStage(origin) : origin;
  if (within_) {
    place.x = std::clamp(place.x, within_->x, std::max(within_->x, within_->right()));
    place.y = std::clamp(place.y, within_->y, std::max(within_->y, within_->bottom()));
  }
  object->setPlace(place.x, place.y);
  object->dispatchEvent(Event(MOVED));
}

void Drag::end() {
  if (DisplayObject* object = std::exchange(object_, nullptr).get()) object->dispatchEvent(Event(ENDED));
}

}  // namespace stage
