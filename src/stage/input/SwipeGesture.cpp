#include "stage/input/SwipeGesture.h"

#include <numbers>

#include "stage/input/Gestures.h"

namespace stage {

namespace {

constexpr double LONGEST_TIME = 500;
constexpr double WIDEST_ANGLE = 40 * std::numbers::pi / 180;

}  // namespace

Gesture::Verdict SwipeGesture::judge(const Stroke& stroke) const {
  if (stroke.ended || stroke.time > LONGEST_TIME) return Verdict::FAILED;
  const Gestures& gestures = Gestures::instance();
  if (stroke.length() < gestures.slack()) return Verdict::UNDECIDED;
  const Point offset = along(stroke.offset, directions_);
  const double way = std::hypot(offset.x, offset.y);
  if (way < stroke.length() * std::cos(WIDEST_ANGLE)) return Verdict::FAILED;
  const double enough = gestures.dotsPerInch() / 6;
  const bool quick = stroke.time > 0 && way >= stroke.time * minimumSpeed_.value_or(enough / LONGEST_TIME);
  return way >= enough || quick ? Verdict::RECOGNISED : Verdict::UNDECIDED;
}

}  // namespace stage
