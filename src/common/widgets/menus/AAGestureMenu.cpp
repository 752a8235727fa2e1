/*
 * Moves the layer of items along one axis, where a smaller position shows later items. refresh()
 * lays the items out and decides whether they all fit, which locks scrolling. A pan moves the
 * layer directly, and its end, a swipe and the wheel all lead to snapToIndex(), which finds a
 * resting place and lets snap_ glide there. onMoved() runs after these moves, and items may change
 * their size in it, so places are measured again rather than kept.
 */
#include "common/widgets/menus/AAGestureMenu.h"

#include <algorithm>
#include <cmath>

namespace common {

using Directions = stage::Gesture::Directions;

AAGestureMenu::AAGestureMenu(Axis axis, double maskWidth, double maskHeight, double margin, int maxItems)
    : GestureMenu(maskWidth, maskHeight, margin, maxItems,
                  axis == Axis::X ? Directions::HORIZONTAL : Directions::VERTICAL),
      axis_(axis),
      snap_(stage::make<stage::Tween>(this, &itemLayer(), 1)) {
  snap_->setEasing(stage::easing::exponentialOut);
}

void AAGestureMenu::created() {
  GestureMenu::created();
  // Gliding thus calls onMoved() as the direct moves do.
  snap_->onStep({this, [this] { onMoved(); }});
  addEventListener(stage::WheelEvent::TURNED, this, &AAGestureMenu::onWheel, !isRow());
}

// ---- Layout

void AAGestureMenu::refresh() {
  layOut();
  const double room = windowExtent() - layerExtent();
  // scrollLocked() still tells the state before this refresh, so setScrollLocked() has to wait
  // until both tests are done.
  if (scrollLocked() && room >= 0) {
    const auto visible = determineVisibleSet();
    displayableCount_ = visible ? static_cast<int>(visible->items.size()) : 0;
  }
  if (scrollLocked() || room >= 0) {
    snap_->stop();
    // With a room of 100 the orientations -1, 0 and 1 give 0, 50 and 100. A menu that has just
    // outgrown its window starts at its first item; one that could scroll before keeps its place.
    moveLayerTo(room >= 0 ? room * (lockOrientation_ + 1) / 2 : restingPlace(0));
  }
  setScrollLocked(room >= 0);
  onMoved();
}

void AAGestureMenu::layOut() {
  double next = along(padding());
  for (const auto& item : items()) {
    item->setPlace(isRow() ? next : padding().x, isRow() ? padding().y : next);
    next += extent(*item) + margin();
  }
}

double AAGestureMenu::layerExtent() const {
  // Margins between the items count, the padding does not: three items of 100 with margins of 5
  // span 310.
  return lastItem() ? position(*lastItem()) + extent(*lastItem()) - position(*firstItem()) : 0;
}

void AAGestureMenu::moveLayerTo(double position) {
  isRow() ? itemLayer().setX(position) : itemLayer().setY(position);
}

std::optional<AAGestureMenu::VisibleSet> AAGestureMenu::determineVisibleSet() const {
  if (numItems() == 0) return {};
  const double step = extent(*firstItem()) + margin();
  // Items without any extent would make the divisions below meaningless, so all of them count as
  // visible.
  if (step <= 0) return VisibleSet{0, numItems() - 1, items()};
  // At rest it stands on an item, give or take a rounding error.
  const double scrolled = along(padding()) - position(itemLayer());
  // With a padding of 10 and a step of 105, a layer at -200 has scrolled 210, which is item 2.
  // Should rounding leave 1.99999, the small addition still gives 2.
  const int start = static_cast<int>(std::floor(scrolled / step + 0.001));
  // The first item stands for the size of all. A window of 300 with items of 100 and margins of 5
  // gives 300 / 155 = 1.9, so 2.
  const int count = static_cast<int>(std::ceil(windowExtent() / (step + extent(*firstItem()) / 2)));
  VisibleSet visible{std::clamp(start, 0, numItems() - 1), std::clamp(start + count, 0, numItems() - 1), {}};
  for (int i = visible.startIndex; i < visible.endIndex; ++i) visible.items.push_back(items()[i]);
  return visible;
}

// ---- Moving

double AAGestureMenu::stretch() const {
  const double now = position(itemLayer());
  const double end = endPlace();
  if (now > along(padding())) return now / windowExtent();
  if (now < end) return (now - end) / windowExtent();
  return 0;
}

void AAGestureMenu::onPanStep(const stage::Point& step) {
  snap_->stop();
  speed_.add(along(step));
  // The further the layer is pulled past an end, the less it follows: at a fifth of the window a
  // step of 10 moves it by 8, at a whole window by nothing.
  const double grip = 1 - std::min(1.0, std::abs(stretch()));
  moveLayerTo(position(itemLayer()) + along(step) * grip);
  onMoved();
}

void AAGestureMenu::onPanEnd() {
  const double stretched = stretch();
  if (stretched > 0)
    snapToIndex(0);
  else if (stretched < 0)
    snapToIndex(numItems() - 1);
  else if (const auto visible = determineVisibleSet())
    snapToIndex(visible->startIndex, speed_.value() < 0 ? -1 : 1);
  speed_.clear();
}

void AAGestureMenu::onSwipe(const stage::Point& offset) { along(offset) > 0 ? prevFrame() : nextFrame(); }

void AAGestureMenu::onWheel(stage::WheelEvent& event) {
  if (!enabled() || scrollLocked()) return;
  event.take();
  // index_ may lie beyond the last resting place. With 10 items and a displayable count of 3, an
  // index_ of 12 is taken as 6, so that one notch back leads to 5 at once.
  snapToIndex(withinReach(index_) - event.notches());
}

void AAGestureMenu::nextFrame() {
  // May point past the last item; withinReach() brings it back.
  if (const auto visible = determineVisibleSet()) snapToIndex(visible->endIndex + 1);
}

void AAGestureMenu::prevFrame() {
  if (const auto visible = determineVisibleSet())
    snapToIndex(visible->startIndex - static_cast<int>(visible->items.size()) - 1);
}

void AAGestureMenu::snapToIndex(int index, int direction) {
  if (numItems() == 0) return;
  index_ = direction == -1 ? index + 1 : index;
  const double start = position(itemLayer());
  // A trial move: the layer goes to its resting place so that the target can be read with the
  // sizes the items have there, and then returns to where the glide starts.
  moveToRestAt(index_);
  const double end = position(itemLayer());
  moveLayerTo(start);
  onMoved();
  snap_->to(isRow() ? "x" : "y", end);
}

void AAGestureMenu::moveToRestAt(int index) {
  // Items may change their size with their place, so that only the second step meets it.
  for (int step = 0; step < 2; ++step) {
    moveLayerTo(nearestRestingPlace(index));
    onMoved();
  }
}

double AAGestureMenu::progress() const {
  const double start = along(padding());
  const double way = start - endPlace();
  return way > 0 ? std::clamp((start - position(itemLayer())) / way, 0.0, 1.0) : 0;
}

int AAGestureMenu::withinReach(int index) const {
  // The inner max keeps the clamp's upper limit at 0 when there are fewer items than count as
  // visible.
  return std::clamp(index, 0, std::max(0, numItems() - 1 - displayableCount_));
}

double AAGestureMenu::nearestRestingPlace(int index) const {
  const double place = restingPlace(withinReach(index));
  // Positions fall as the menu moves on, so the larger one is the one that does not go past the
  // end.
  return scrollLocked() ? place : std::max(place, endPlace());
}

// Ten items of 100 with margins of 5 span 1045. With a window of 300 and a padding of 10 the end
// is 300 - 1045 - 10 = -755, where the last item closes with the window. When resting on items,
// the first resting place at or past that counts instead: item 8 at -830.
double AAGestureMenu::endPlace() const {
  const double end = windowExtent() - layerExtent() - along(padding());
  if (restsOnItems_)
    for (int i = 0; i < numItems(); ++i)
      if (restingPlace(i) <= end) return restingPlace(i);
  return end;
}

// The index must be that of an existing item. With a padding of 10 item 0 gives 10, and an item
// placed at 220 gives 20 - 220 = -200.
double AAGestureMenu::restingPlace(int index) const {
  // Each where the first one stands at the start.
  return 2 * along(padding()) - position(*items()[index]);
}

}  // namespace common
