#include "stage/display/Stage.h"

namespace stage {

Stage::Stage(int width, int height) : stageWidth_(width), stageHeight_(height) { stage_ = this; }

// Objects that others hold may outlive it.
Stage::~Stage() { leave(*this); }

void Stage::leave(Container& container) {
  for (int i = 0; i < container.childCount(); ++i) {
    DisplayObject* child = container.childAt(i);
    child->stage_ = nullptr;
    if (auto* inner = dynamic_cast<Container*>(child)) leave(*inner);
  }
}

}  // namespace stage
