#include "common/widgets/boxes/DragDropManager.h"

#include "common/tools/ArrayTool.h"
#include "common/tools/events/CustomEvent.h"
#include "stage/input/Drag.h"

namespace common {

namespace {

stage::Rectangle areaOf(const QMComponent& component) {
  const stage::Point corner = component.toStage({});
  return {corner.x, corner.y, component.width(), component.height()};
}

// How far the first span reaches over an end of the second, at the end where that is more.
double overlap(double start, double size, double otherStart, double otherSize) {
  const double otherEnd = otherStart + otherSize;
  const double end = start + size;
  double found = 0;
  if (start > otherStart && start < otherEnd) found = otherEnd - start;
  if (end > otherStart && end < otherEnd) found = std::max(found, end - otherStart);
  return found;
}

}  // namespace

void DragDropManager::registerBox(BoxDraggable* box, bool originalContainer) {
  boxes_.push_back(box);
  if (originalContainer) originalContainers_.push_back(box);
  box->setupDragDropFunctions({this, &DragDropManager::componentDragged});
}

void DragDropManager::removeEventListeners() {
  if (!dragged_) return;
  if (stage::Drag::instance().object() == dragged_) stage::Drag::instance().stop();
  endBonds();
  dragged_->clearComponentData();
  if (dragged_->parent()) dragged_->parent()->removeChild(dragged_);
  dragged_ = nullptr;
}

void DragDropManager::componentDragged(QMComponent* component) {
  if (!view_) return;
  dragged_ = component;
  origin_ = dynamic_cast<BoxDraggable*>(component->parent());
  const stage::Point place = view_->fromStage(component->toStage({}));
  view_->addChild(component);
  component->setPosition(place);
  stage::Drag::instance().start(component);
  component->addEventListener(stage::Drag::ENDED, this, &DragDropManager::drop);
  component->addEventListener(stage::Event::ENTER_FRAME, this, &DragDropManager::hover);
}

void DragDropManager::hover() {
  Boxes candidates;
  for (BoxDraggable* box : boxes_) {
    if (!box->sortable()) {
      if (box == origin_) box->beginExternalRedraw();
    } else if (!isHit(*box)) {
      box->endExternalSorting();
    } else if (canTake(*box, *dragged_)) {
      candidates.push_back(box);
    }
  }
  BoxDraggable* target = best(candidates);
  for (BoxDraggable* box : candidates)
    if (box != target) box->endExternalSorting();
  if (target) target->beginExternalSorting(dragged_);
}

void DragDropManager::drop() {
  const stage::Ref<QMComponent> dropped = dragged_;
  dropped->removeEventListener(stage::Drag::ENDED, this, &DragDropManager::drop);
  dropped->removeEventListener(stage::Event::ENTER_FRAME, this, &DragDropManager::hover);
  Boxes candidates;
  for (BoxDraggable* box : boxes_) {
    if (box->sortable())
      box->endExternalSorting();
    else
      box->endExternalRedraw(true);
    if (isHit(*box) && canTake(*box, *dropped)) candidates.push_back(box);
  }
  BoxDraggable* target = best(candidates);
  for (BoxDraggable* home : originalContainers_)
    if (!target && canTake(*home, *dropped)) target = home;
  put(target ? *target : *origin_);
  closeUp();
  dragged_ = nullptr;
  dropped->dispatchEvent(CustomEvent(BoxDraggable::COMPONENT_DROPPED, dropped));
}

void DragDropManager::put(BoxDraggable& target) {
  dragged_->setPosition(target.fromStage(dragged_->toStage({})));
  if (target.sortable())
    target.moveComponentToNewIndex(dragged_);
  else if (&target == origin_)
    target.returnComponentToOrigin(dragged_);
  else
    target.addComponent(dragged_);
}

void DragDropManager::closeUp() const {
  for (std::size_t i = 1; i < originalContainers_.size(); ++i) {
    BoxDraggable& home = *originalContainers_[i - 1];
    BoxDraggable& next = *originalContainers_[i];
    for (int place = 0; place < next.numComponentsInBox();) {
      const stage::Ref<QMComponent> component = next.getCompAtIndex(place);
      if (!canTake(home, *component)) {
        ++place;
        continue;
      }
      // From where it stands it glides to its new place.
      const stage::Point now = home.fromStage(component->toStage({}));
      next.removeComponentFromArray(component);
      component->setPosition(now);
      home.addComponent(component);
    }
  }
}

bool DragDropManager::isHit(const BoxDraggable& box) const {
  return box.hasRoom() && areaOf(box).overlaps(areaOf(*dragged_));
}

bool DragDropManager::canTake(const BoxDraggable& box, const QMComponent& component) const {
  return !ArrayTool::checkForMatch(&box, originalContainers_) || box.numComponentsInBox() == 0 ||
         box.contentWidth() + component.width() < box.scaledMaxWidth();
}

BoxDraggable* DragDropManager::best(const Boxes& candidates) const {
  BoxDraggable* found = nullptr;
  double most = -1;
  const stage::Rectangle dragged = areaOf(*dragged_);
  for (BoxDraggable* box : candidates) {
    const stage::Rectangle area = areaOf(*box);
    const double score = overlap(dragged.x, dragged.width, area.x, area.width) +
                         overlap(dragged.y, dragged.height, area.y, area.height);
    if (score <= most) continue;
    most = score;
    found = box;
  }
  return found;
}

}  // namespace common
