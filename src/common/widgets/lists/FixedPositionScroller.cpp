#include "common/widgets/lists/FixedPositionScroller.h"

#include <algorithm>

namespace common {

namespace {

constexpr double GLIDE_SECONDS = 0.3;

}  // namespace

void FixedPositionScroller::enableSnapping(std::vector<double> points) {
  snapping_ = true;
  points_ = std::move(points);
}

bool FixedPositionScroller::hitMe(stage::Point point) {
  if (!area_.contains(point)) return false;
  if (glide_) std::exchange(glide_, nullptr)->stop();
  active_ = true;
  return true;
}

void FixedPositionScroller::onScrollMe(double dx, double dy) {
  if (!active_) return;
  move(direction_ == Direction::VERTICAL_SCROLLING ? 0 : dx,
       direction_ == Direction::HORIZONTAL_SCROLLING ? 0 : dy);
}

void FixedPositionScroller::move(double dx, double dy) {
  scrolled_ = {scrolled_.x + dx, scrolled_.y + dy};
  for (const auto& component : components_) component->setPlace(component->x() + dx, component->y() + dy);
}

void FixedPositionScroller::releaseMe(double speedX) {
  if (!locked_) return;
  active_ = false;
  if (scrolled_.x < -contentWidth_) return glideTo(-contentWidth_);
  if (scrolled_.x > 0) return glideTo(0);
  if (snapping_ && speedX != 0) glideTo(-findNextPoint(speedX));
}

bool FixedPositionScroller::stepMe(stage::Point point, double side) {
  if (!area_.contains(point)) return false;
  const double start = scrolled_.x;
  // A glide under way counts as done.
  if (glide_) glide_->end();
  const double next = findNextPoint(side);
  move(start - scrolled_.x, 0);
  glideTo(-next);
  return true;
}

double FixedPositionScroller::findNextPoint(double speedX) const {
  const double distance = -scrolled_.x;
  if (speedX < 0) {
    const auto next = std::upper_bound(points_.begin(), points_.end(), distance);
    return next == points_.end() ? std::max(distance, contentWidth_) : *next;
  }
  const auto next = std::lower_bound(points_.begin(), points_.end(), distance);
  return next == points_.begin() ? 0 : *std::prev(next);
}

void FixedPositionScroller::glideTo(double x) {
  glide_ = stage::make<stage::Tween>(this, nullptr, GLIDE_SECONDS);
  glide_->define(
      "x", [this] { return scrolled_.x; },
      [this](double to) {
        move(to - scrolled_.x, 0);
        // Without a rounding error, or the next point could be the one on which it stands.
        scrolled_.x = to;
      });
  glide_->setEasing(stage::easing::quadraticOut);
  glide_->to("x", x);
}

void FixedPositionScroller::lockComponents() {
  locked_ = true;
  for (const auto& component : components_) component->lockMe();
}

void FixedPositionScroller::unlockComponents() {
  locked_ = false;
  for (const auto& component : components_) component->unlockMe();
}

}  // namespace common
