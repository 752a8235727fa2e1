#include "stage/input/PanGesture.h"

#include "stage/input/Gestures.h"

namespace stage {

Gesture::Verdict PanGesture::judge(const Stroke& stroke) const {
  const Point way = along(stroke.offset, directions_);
  return std::hypot(way.x, way.y) >= Gestures::instance().slack() ? Verdict::RECOGNISED : Verdict::UNDECIDED;
}

}  // namespace stage
