/*
 * Lets the user press a component and carry it to another index while a placeholder holds a gap
 * open in componentsAr. startDragging() takes the pressed component out of the order; then either
 * the box drives the drag itself, through openUpComponents() in each frame and stopDragging() at
 * the end, or the callback takes over and a manager calls the external methods. Both ways share
 * draggedComponent_, placeholder_ and newIndex_. prepareGap() must run before a gap can open, and
 * indexes found while it is open count the gap as an entry.
 */
#include "common/widgets/boxes/BoxDraggable.h"

#include "common/tools/QMLogger.h"
#include "common/widgets/boxes/EmptyBox.h"
#include "stage/display/Stage.h"
#include "stage/input/Drag.h"
#include "stage/input/PointerEvent.h"

namespace common {

BoxDraggable::BoxDraggable(double unscaledSpacing, double unscaledMaxWidth, double unscaledMaxHeight,
                           bool isDragAndDropBox, int maxElements)
    : Box(unscaledSpacing, unscaledMaxWidth, unscaledMaxHeight),
      isDragAndDropBox_(isDragAndDropBox),
      maxElements_(maxElements) {
  if (isDragAndDropBox && (unscaledMaxWidth == 0 || unscaledMaxHeight == 0))
    QMLogger::warning(
        "BoxDraggable - BoxDraggable - ERROR : YOU MUST SET THE MAX WIDTH AND HEIGHT IN ORDER FOR DRAGGING "
        "TO WORK CORRECTLY");
}

void BoxDraggable::enableMe() {
  if (locked()) return;
  Box::enableMe();
  for (const auto& component : componentsAr) listenForPress(component);
}

void BoxDraggable::disableMe() {
  Box::disableMe();
  for (const auto& component : componentsAr) stopListeningForPress(component);
}

void BoxDraggable::clearComponentData() {
  // draggedComponent_ is emptied before the drag stops, so a stopDragging() set off by the stop
  // returns early and does not put the component back.
  if (const stage::Ref<QMComponent> dragged = std::exchange(draggedComponent_, nullptr)) {
    if (stage::Drag::instance().object() == dragged) stage::Drag::instance().stop();
    if (dragged->parent() == this) clearSingleComponent(dragged);
  }
  Box::clearComponentData();
}

void BoxDraggable::addComponent(QMComponent* component, std::string_view componentName,
                                std::string_view groupName) {
  Box::addComponent(component, componentName, groupName);
  if (!isDragAndDropBox_ || component == placeholder_) return;
  // Enabled after Box has placed the newcomer, so that it does not glide in the first time; later
  // moves do glide.
  component->enableTween(TWEEN_LENGTH);
  if (component->enabled()) listenForPress(component);
}

void BoxDraggable::addComponentAt(QMComponent* component, int index, std::string_view componentName,
                                  std::string_view groupName) {
  // An index past the end appends here, where Box would add nothing.
  if (isDragAndDropBox_ && index >= numComponentsInBox())
    return addComponent(component, componentName, groupName);
  Box::addComponentAt(component, index, componentName, groupName);
  if (!isDragAndDropBox_ || index < 0 || component == placeholder_) return;
  component->enableTween(TWEEN_LENGTH);
  if (component->enabled()) listenForPress(component);
}

void BoxDraggable::removeComponentFromArray(QMComponent* component) {
  stopListeningForPress(component);
  removeFromComponentsAr(component);
  redraw();
}

void BoxDraggable::setupDragDropFunctions(const DragCallback& callback) { dragCallback_ = callback; }

void BoxDraggable::startDragging(const stage::Event& event) {
  auto* component = dynamic_cast<QMComponent*>(event.currentTarget());
  sendEvent(STARTED_DRAGGING);
  // Read before the component leaves the order; stopDragging() and returnComponentToOrigin() rely
  // on it.
  originIndex_ = getComponentIndex(component);
  if (originIndex_ < 0) return;
  draggedComponent_ = component;
  removeFromComponentsAr(component);
  stopListeningForPress(component);
  if (component->tween()) component->tween()->stop();
  prepareGap();
  if (dragCallback_) return dragCallback_(component);

  component->addEventListener(stage::Drag::ENDED, this, &BoxDraggable::stopDragging);
  addChild(component);
  stage::Drag::instance().start(component);
  addEventListener(stage::Event::ENTER_FRAME, this, &BoxDraggable::openUpComponents);
}

void BoxDraggable::stopDragging() {
  sendEvent(COMPONENT_DROPPED);
  const stage::Ref<QMComponent> dropped = std::exchange(draggedComponent_, nullptr);
  if (!dropped) return;
  removeEventListener(stage::Event::ENTER_FRAME, this, &BoxDraggable::openUpComponents);
  dropped->removeEventListener(stage::Drag::ENDED, this, &BoxDraggable::stopDragging);
  listenForPress(dropped);
  // The gap still counts here. With B dragged out of A B C D and the gap after C, newIndex_ is 2;
  // B goes in before the gap, and closing it leaves A C B D. The minimum matters when the
  // component has left the box since the search, as the closed gap made the order one shorter.
  const int index = std::min(newIndex_.value_or(originIndex_), numComponentsInBox());
  componentsAr.insert(componentsAr.begin() + index, dropped);
  redraw();
  closeGap();
  sendCustomEvent(COMPONENT_DROPPED, dropped);
}

void BoxDraggable::openUpComponents() {
  if (!hitTest()) return closeGap();
  if (!sortable_) return;
  findPositionIndex();
  // The search runs in each frame, but the gap waits for the timer, as positions read in mid-glide
  // would make it jump about.
  if (delay_ && delay_->running()) return;
  if (!hasGap()) {
    moveGap(newIndex_.value_or(0));
    // The new gap has shifted the entries, so the index is searched again.
    findPositionIndex();
  }
  moveGap(newIndex_.value_or(0));
}

bool BoxDraggable::hitTest() const {
  if (!hasRoom() || !parent() || !draggedComponent_ || !draggedComponent_->parent()) return false;
  const stage::Point corner = toStage({});
  const stage::Point dragged = draggedComponent_->toStage({});
  const double right = dragged.x + draggedComponent_->width();
  const double bottom = dragged.y + draggedComponent_->height();
  const stage::Rectangle area{corner.x, corner.y, width(), height()};
  // One corner inside is enough; a component that covers the box with all four corners outside
  // does not count.
  return area.contains(dragged) || area.contains({right, bottom}) || area.contains({dragged.x, bottom}) ||
         area.contains({right, dragged.y});
}

void BoxDraggable::findPositionIndex() {
  const stage::Point dragged = draggedComponent_->toStage({});
  // The first entry that starts at or after the probe gives the index. With starts at 0, 50 and
  // 100 and a dragged width of 40, a left edge at 60 gives a probe of 40 and index 1; at 80 the
  // probe is 60 and the index 2.
  const double probe =
      isColumn() ? dragged.y - draggedComponent_->height() / 2 : dragged.x - draggedComponent_->width() / 2;
  const int count = numComponentsInBox();
  newIndex_ = {};
  for (int i = 0; i < count; ++i) {
    const stage::Point place = componentsAr[i]->toStage({});
    if ((isColumn() ? place.y : place.x) < probe) continue;
    newIndex_ = i;
    indexChanged_ |= i != count - 1;
    return;
  }
  if (count == 0) return;
  newIndex_ = count;
  indexChanged_ = true;
}

void BoxDraggable::moveComponentToNewIndex(QMComponent* component) {
  if (std::exchange(indexChanged_, false))
    addComponentAt(component, newIndex_.value_or(0));
  else
    addComponent(component);
  closeGap();
}

void BoxDraggable::returnComponentToOrigin(QMComponent* component) {
  addComponentAt(component, originIndex_);
  draggedComponent_ = nullptr;
  closeGap();
}

void BoxDraggable::beginExternalSorting(QMComponent* component) {
  if (std::exchange(externalSorting_, true)) return;
  draggedComponent_ = component;
  prepareGap();
  addEventListener(stage::Event::ENTER_FRAME, this, &BoxDraggable::openUpComponents);
}

void BoxDraggable::endExternalSorting() {
  if (!std::exchange(externalSorting_, false)) return;
  closeGap();
  draggedComponent_ = nullptr;
  removeEventListener(stage::Event::ENTER_FRAME, this, &BoxDraggable::openUpComponents);
}

void BoxDraggable::beginExternalRedraw() {
  // Once the component has left, the gap stays closed until endExternalRedraw(), even if the
  // component comes back.
  if (placeholderRemoved_ || !placeholder_) return;
  const bool over = hitTest();
  if (over && !hasGap()) addComponentAt(placeholder_, originIndex_);
  if (over || !hasGap()) return;
  placeholderRemoved_ = true;
  closeGap();
}

void BoxDraggable::endExternalRedraw(bool removePlaceholder) {
  placeholderRemoved_ = false;
  if (removePlaceholder) closeGap();
}

void BoxDraggable::drawBackground() {
  const stage::Rectangle area{0, 0, width(), height()};
  graphics().fillRounded(area, 10, 10, 0xFFFFFF);
  graphics().outline(stage::ConvexShape::rounded(area, 10, 10), 1, 0x000000);
}

void BoxDraggable::listenForPress(QMComponent* component) {
  if (!isDragAndDropBox_ || !component->isDragAndDropComponent || component == placeholder_) return;
  component->addEventListener(stage::PointerEvent::PRESS, this, &BoxDraggable::startDragging);
}

void BoxDraggable::stopListeningForPress(QMComponent* component) {
  if (!isDragAndDropBox_) return;
  component->removeEventListener(stage::PointerEvent::PRESS, this, &BoxDraggable::startDragging);
}

void BoxDraggable::prepareGap() {
  // The old gap must go first: once placeholder_ points elsewhere, hasGap() could not find it and
  // it would stay in the order.
  closeGap();
  newIndex_ = {};
  indexChanged_ = false;
  const double scale = scaleAmount();
  placeholder_ = stage::make<EmptyBox>(static_cast<int>(draggedComponent_->width() / scale),
                                       static_cast<int>(draggedComponent_->height() / scale));
  placeholder_->graphics().fillRectangle({0, 0, placeholder_->width(), placeholder_->height()}, 0, 0);
}

void BoxDraggable::moveGap(int index) {
  if (hasGap()) {
    // The index is where the gap stands afterwards. With 4 entries and the gap last, an index of 4
    // means 3, so nothing moves.
    if (getComponentIndex(placeholder_) == std::min(index, numComponentsInBox() - 1)) return;
    removeComponent(placeholder_);
  }
  addComponentAt(placeholder_, index);
  // 0.1 * 1000 gives 100 milliseconds, the length of the glide that the move sets off.
  delay_ = createQMTimer(delay_, TWEEN_LENGTH * 1000, 1);
}

void BoxDraggable::closeGap() {
  if (hasGap()) removeComponent(placeholder_);
}

}  // namespace common
