#pragma once

#include "common/widgets/QMComponent.h"

namespace common {

// Moves components together that stand on their own, while the pointer drags in a part of the stage. Let go
// beyond an end of its way, they glide back to it; inside, on to the next snapping point. Its ScrollManager
// tells it of the pointer; its owner keeps the components.
class FixedPositionScroller : public stage::Object {
 public:
  enum class Direction { FREE_SCROLLING, VERTICAL_SCROLLING, HORIZONTAL_SCROLLING };

  // The area is in stage pixels. Its right and lower edge lie outside.
  explicit FixedPositionScroller(Direction direction = Direction::FREE_SCROLLING,
                                 const stage::Rectangle& area = {0, 0, 100, 100})
      : direction_(direction), area_(area) {}

  void addComponent(const stage::Ref<QMComponent>& component) { components_.push_back(component); }
  // How far the components can be drawn to the left.
  void setContentWidth(double contentWidth) { contentWidth_ = contentWidth; }
  // Distances to the left, ascending from 0.
  void enableSnapping(std::vector<double> points);

  // Whether the point is in its area. If so, the pointer moves the components from now on.
  bool hitMe(stage::Point point);
  void onScrollMe(double dx, double dy);
  // Ends a drag; after a tap it does nothing. The speed decides to which side the components snap.
  void releaseMe(double speedX);

  // Whether the point is in its area. If so, the components glide on to the next snapping point, to the left
  // with a side below 0.
  bool stepMe(stage::Point point, double side);

  // Locked components send no events, so that the end of a drag is no tap.
  void lockComponents();
  void unlockComponents();

 private:
  void move(double dx, double dy);
  // Where a fling comes to rest.
  double findNextPoint(double speedX) const;
  void glideTo(double x);

  Direction direction_;
  stage::Rectangle area_;
  std::vector<stage::Ref<QMComponent>> components_;
  double contentWidth_ = 0;
  bool snapping_ = false;
  std::vector<double> points_;
  // How far they stand from their first place.
  stage::Point scrolled_;
  bool active_ = false;
  bool locked_ = false;
  stage::Ref<stage::Tween> glide_;
};

}  // namespace common
