#pragma once

#include <optional>

#include "stage/display/DisplayObject.h"
#include "stage/time/Service.h"

namespace stage {

// Lets one object follow the pointer from the point where it was grabbed, until the pointer is released or
// taken away. The object hears of it by events of its own.
class Drag : public Service<Drag> {
 public:
  // Its place is new. Nobody else has heard of the pointer's move yet.
  static constexpr const char* MOVED = "Drag.moved";
  // Not after stop().
  static constexpr const char* ENDED = "Drag.ended";

  // Ends the drag before it. `within` holds the object's place, in its parent's axes; a width or height of 0
  // leaves only the other way free.
  void start(DisplayObject* object, const std::optional<Rectangle>& within = {});
  void stop() { object_ = nullptr; }
  // None when nothing is dragged.
  DisplayObject* object() const { return object_.get(); }

 private:
  friend class Pointer;

  void follow(Point pointer);
  void end();

  Weak<DisplayObject> object_;
  std::optional<Rectangle> within_;
  // From the pointer to the object's origin, on the stage.
  Point grip_;
};

}  // namespace stage
