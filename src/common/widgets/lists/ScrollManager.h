#pragma once

#include "common/widgets/lists/FixedPositionScroller.h"
#include "common/widgets/lists/RollingMean.h"
#include "stage/input/WheelEvent.h"

namespace common {

// Drives the scrollers of a screen by the pointer and the wheel. Once the pointer has left the place where it
// was pressed, the press is a drag and no tap. Its screen owns it, and enables and disables it with itself.
class ScrollManager : public stage::Object {
 public:
  // Only presses on the screen count, none on what lies above it.
  explicit ScrollManager(stage::Container* screen) : screen_(screen) {}

  void addScroller(const stage::Ref<FixedPositionScroller>& scroller) { scrollers_.push_back(scroller); }

  void enable();
  // Ends a drag under way.
  void disable();

 private:
  void onMouseDown();
  void onEnterFrame();
  void onMouseUp();
  void onWheel(stage::WheelEvent& event);
  void endDrag();

  stage::Weak<stage::Container> screen_;
  stage::Weak<stage::Stage> stage_;
  std::vector<stage::Ref<FixedPositionScroller>> scrollers_;
  // Those under the pointer at its last press.
  std::vector<stage::Ref<FixedPositionScroller>> activeScrollers_;
  stage::Point pressPoint_;
  stage::Point lastPoint_;
  bool isDragging_ = false;
  std::uint64_t ending_ = 0;
  RollingMean speedX_{20};
};

}  // namespace common
