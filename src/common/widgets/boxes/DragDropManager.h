#pragma once

#include "common/widgets/boxes/BoxDraggable.h"

namespace common {

// Lets components be dragged from box to box. What is dropped on no box, or on one without room, goes back to
// the first of the boxes that are its home; these close up after each drop. The owner of the boxes owns it.
class DragDropManager : public stage::Object {
 public:
  // What is dragged floats on the view, which stands above all boxes.
  explicit DragDropManager(stage::Container* view) : view_(view) {}

  void registerBox(BoxDraggable* box, bool originalContainer = false);

  // To be called when the boxes go. Ends a drag; what was dragged is cleared.
  void removeEventListeners();

 private:
  // Boxes in the order in which they were registered.
  using Boxes = std::vector<BoxDraggable*>;

  void componentDragged(QMComponent* component);
  // In every frame of a drag: the box below opens a gap.
  void hover();
  void drop();
  void put(BoxDraggable& target);
  void closeUp() const;

  bool isHit(const BoxDraggable& box) const;
  // Original containers are full when their width is used up.
  bool canTake(const BoxDraggable& box, const QMComponent& component) const;
  // The one that the dragged component covers most, by its edges; none when there are none.
  BoxDraggable* best(const Boxes& candidates) const;

  stage::Weak<stage::Container> view_;
  Boxes boxes_;
  Boxes originalContainers_;
  stage::Ref<QMComponent> dragged_;
  BoxDraggable* origin_ = nullptr;
};

}  // namespace common
