#include "stage/display/PointerTarget.h"

#include "stage/display/Stage.h"

namespace stage {

Container* PointerTarget::at(Container& root, Point stage) {
  return find(root, root.fromStage(stage), stage).target;
}

Container* PointerTarget::onStage(Stage& stage, Point point) {
  Container* target = stage.area().contains(point) ? at(stage, point) : nullptr;
  return target ? target : &stage;
}

PointerTarget::Hit PointerTarget::find(Container& container, Point own, Point stage) {
  Hit hit;
  const auto& children = container.children_;
  for (auto it = children.rbegin(); it != children.rend(); ++it) {
    DisplayObject& child = **it;
    if (!child.canBeHit(stage)) continue;
    const Point inside = child.matrix().inverse().apply(own);
    if (!child.localBounds().contains(inside)) continue;
    auto* below = dynamic_cast<Container*>(&child);
    if (!below) {
      if (!child.contentContains(inside)) continue;
      hit.touched = true;
      if (container.takesInput_) return {true, &container};
      continue;
    }
    const Hit found = find(*below, inside, stage);
    if (found.target)
      return container.childrenTakeInput_ ? found : Hit{true, container.takesInput_ ? &container : nullptr};
    hit.touched |= found.touched;
  }
  if (container.graphics_ && container.graphics_->contains(own)) hit.touched = true;
  if (hit.touched && container.takesInput_) hit.target = &container;
  return hit;
}

}  // namespace stage
