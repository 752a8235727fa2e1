#include "stage/display/Stage.h"

namespace stage {

Stage::Stage(int width, int height) : stageWidth_(width), stageHeight_(height) { stage_ = this; }

}  // namespace stage
