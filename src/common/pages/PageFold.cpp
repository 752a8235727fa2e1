#include "common/pages/PageFold.h"

#include <cmath>
#include <numbers>

namespace common {

stage::Point PageFold::cornerHeldAt(stage::Point pointer) const {
  // Above its lower edge a page reaches as far as it is wide, from the foot of the spine; below it as far as
  // its diagonal, from the head.
  const bool below = pointer.y > pageHeight_;
  const stage::Point fixed{pageWidth_, below ? 0 : pageHeight_};
  const double reach = below ? std::hypot(pageWidth_, pageHeight_) : pageWidth_;
  const double distance = std::hypot(pointer.x - fixed.x, pointer.y - fixed.y);
  if (distance <= reach) return pointer;
  const stage::Point corner{fixed.x + reach / distance * (pointer.x - fixed.x),
                            fixed.y + reach / distance * (pointer.y - fixed.y)};
  if (below && corner.x <= 0) return {0, pageHeight_};
  if (below && corner.x >= 2 * pageWidth_) return {2 * pageWidth_, pageHeight_};
  return corner;
}

PageFold::Pose PageFold::keptSide(stage::Point corner) const {
  const bool back = way_ == Way::BACK;
  // The fold runs through the middle between the corner and the place where it lay.
  return {{(corner.x + outerEdge(back)) / 2, (corner.y + pageHeight_) / 2},
          back ? 180 + tilt(corner) : tilt(corner)};
}

PageFold::Pose PageFold::otherSide(stage::Point corner) const {
  const double rotation = 2 * tilt(corner);
  const double sine = std::sin(rotation * std::numbers::pi / 180);
  const double cosine = std::cos(rotation * std::numbers::pi / 180);
  // Its lower corner lies on the turning one: the left corner on the way forward, the right one on the way
  // back.
  const double grip = way_ == Way::BACK ? pageWidth_ : 0;
  return {{corner.x - cosine * grip + sine * pageHeight_, corner.y - sine * grip - cosine * pageHeight_},
          rotation};
}

double PageFold::wayLeft(stage::Point corner, bool left) const {
  return std::abs(outerEdge(left) - corner.x) + std::abs(pageHeight_ - corner.y);
}

stage::Point PageFold::movedOn(stage::Point corner, bool left, double step) const {
  const double way = wayLeft(corner, left);
  if (way == 0) return corner;
  return {corner.x + step * (outerEdge(left) - corner.x) / way,
          corner.y + step * (pageHeight_ - corner.y) / way};
}

double PageFold::tilt(stage::Point corner) const {
  const double up = corner.y - pageHeight_;
  return up == 0 ? 0 : std::atan(up / (corner.x - outerEdge(way_ == Way::BACK))) * 180 / std::numbers::pi;
}

}  // namespace common
