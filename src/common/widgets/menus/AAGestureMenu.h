#pragma once

#include <optional>

#include "common/widgets/lists/RollingMean.h"
#include "common/widgets/menus/GestureMenu.h"
#include "stage/input/WheelEvent.h"

namespace common {

// A gesture menu along one axis. It follows the finger, stretches like rubber at its ends, and comes to rest
// with an item at the edge of its window. The wheel moves it by items.
class AAGestureMenu : public GestureMenu {
 public:
  enum class Axis { X, Y };

  // Where the items stand while all of them fit: at the start of the window, in its middle or at its end.
  static constexpr int LOCK_START = -1;
  static constexpr int LOCK_CENTRE = 0;
  static constexpr int LOCK_END = 1;

  // `endIndex` is not among the items, except that it never goes past the last one.
  struct VisibleSet {
    int startIndex;
    int endIndex;
    std::vector<stage::Ref<QMComponent>> items;
  };

  // None in an empty menu.
  std::optional<VisibleSet> determineVisibleSet() const;
  // So many items count as visible at once; the menu never rests later than that before its end.
  int displayableCount() const { return displayableCount_; }

  void refresh() override;
  // Brings the item to the start of the window; with the direction -1 the one after it.
  void snapToIndex(int index, int direction = 0);
  // How much of its way it has moved, from 0 at its start to 1 at its end.
  double progress() const;
  // A window full of items further, or back.
  void nextFrame();
  void prevFrame();

  // How it rests at its end: with the last item at the end of the window, or also there with a whole item at
  // the start, and room left behind the last one.
  void setRestsOnItems(bool restsOnItems) { restsOnItems_ = restsOnItems; }
  void setLockOrientation(int orientation) { lockOrientation_ = orientation; }
  void setSnapTransition(stage::Easing easing) { snap_->setEasing(easing); }
  void setSnapDuration(double seconds) { snap_->setDuration(seconds); }

 protected:
  AAGestureMenu(Axis axis, double maskWidth, double maskHeight, double margin, int maxItems);
  void created() override;

  // Runs whenever the items have moved.
  virtual void onMoved() {}
  // The span of all items.
  virtual double layerExtent() const;
  void setDisplayableCount(int count) { displayableCount_ = count; }

 private:
  void onPanStep(const stage::Point& step) override;
  void onPanEnd() override;
  void onSwipe(const stage::Point& offset) override;
  void onWheel(stage::WheelEvent& event);

  bool isRow() const { return axis_ == Axis::X; }
  double along(const stage::Point& point) const { return isRow() ? point.x : point.y; }
  double position(const DisplayObject& object) const { return isRow() ? object.x() : object.y(); }
  double extent(const DisplayObject& object) const { return isRow() ? object.width() : object.height(); }
  double windowExtent() const { return isRow() ? maskWidth() : maskHeight(); }
  void moveLayerTo(double position);
  void moveToRestAt(int index);
  // The index, or the nearest at which the menu may rest.
  int withinReach(int index) const;
  // Of the layer, when the item is first in the window.
  double restingPlace(int index) const;
  // The same for the first place at which the menu may rest instead of the index.
  double nearestRestingPlace(int index) const;
  // Of the layer, at the end of its way.
  double endPlace() const;
  void layOut();
  // How far the layer is pulled past its start (more than 0) or its end (less than 0).
  double stretch() const;

  Axis axis_;
  int lockOrientation_ = LOCK_CENTRE;
  bool restsOnItems_ = false;
  int displayableCount_ = 0;
  int index_ = 0;
  RollingMean speed_{10};
  stage::Ref<stage::Tween> snap_;
};

}  // namespace common
