#include "stage/input/PointEvent.h"

#include "stage/display/DisplayObject.h"

namespace stage {

Point PointEvent::point() const {
  const auto* listening = dynamic_cast<const DisplayObject*>(currentTarget());
  return listening ? listening->fromStage(stagePoint_) : stagePoint_;
}

}  // namespace stage
