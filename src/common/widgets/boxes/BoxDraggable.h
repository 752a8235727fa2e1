#pragma once

#include "common/widgets/boxes/Box.h"

namespace common {

// A box whose components can be dragged to a new place in their order. While one hovers over the box, the
// others glide aside and leave a gap. A drag manager may take the drags over to carry components from box to
// box. Without the drag flag it is a plain box.
class BoxDraggable : public Box {
 public:
  // Sent at every start of a drag.
  static constexpr const char* STARTED_DRAGGING = "STARTED_DRAGGING";
  // Sent twice at the end of the box's own drag: plain, and as a CustomEvent with the component as body.
  static constexpr const char* COMPONENT_DROPPED = "COMPONENT_DROPPED";
  // In seconds.
  static constexpr double TWEEN_LENGTH = 0.1;
  static constexpr int NO_LIMIT = -1;

  using DragCallback = stage::Callback<QMComponent*>;

  // A box with dragging needs both maxima.
  explicit BoxDraggable(double unscaledSpacing = 0, double unscaledMaxWidth = 0, double unscaledMaxHeight = 0,
                        bool isDragAndDropBox = false, int maxElements = NO_LIMIT);

  // Does nothing while the box is locked.
  void enableMe() override;
  // A drag under way goes on to its end.
  void disableMe() override;
  // Ends a drag under way and clears the dragged component too.
  void clearComponentData() override;

  void addComponent(QMComponent* component, std::string_view componentName = {},
                    std::string_view groupName = {}) override;
  void addComponentAt(QMComponent* component, int index, std::string_view componentName = {},
                      std::string_view groupName = {}) override;
  // Takes it out of the order but leaves it on display.
  void removeComponentFromArray(QMComponent* component);

  // Whether hovering opens a gap.
  bool sortable() const { return sortable_; }
  void setSortable(bool sortable) { sortable_ = sortable; }
  bool hasRoom() const { return maxElements_ == NO_LIMIT || numberOfDragableItems() < maxElements_; }

  // From now on the manager gets each component whose drag starts, and the box does nothing more with it.
  void setupDragDropFunctions(const DragCallback& callback);
  // For the manager. While a component hovers over a sortable box:
  void beginExternalSorting(QMComponent* component);
  void endExternalSorting();
  // In every frame, for the unsortable box that it came from: the gap stays open until it has left.
  void beginExternalRedraw();
  void endExternalRedraw(bool removePlaceholder = false);
  // At the drop, where the gap was; or back to where the drag began.
  void moveComponentToNewIndex(QMComponent* component);
  void returnComponentToOrigin(QMComponent* component);

  // A white sheet with a black edge, as large as the box.
  void drawBackground();

 private:
  void startDragging(const stage::Event& event);
  void stopDragging();
  // The step of every frame while something hovers.
  void openUpComponents();
  bool hitTest() const;
  void findPositionIndex();

  bool isColumn() const { return !lineUp(Axis::X, Align::START); }
  int numberOfDragableItems() const { return numComponentsInBox() - hasGap(); }
  void listenForPress(QMComponent* component);
  void stopListeningForPress(QMComponent* component);
  // As large as the dragged component; its place is searched anew.
  void prepareGap();
  bool hasGap() const { return getComponentIndex(placeholder_) >= 0; }
  void moveGap(int index);
  void closeGap();

  bool isDragAndDropBox_;
  int maxElements_;
  bool sortable_ = true;
  DragCallback dragCallback_;

  stage::Ref<QMComponent> draggedComponent_;
  stage::Ref<QMComponent> placeholder_;
  int originIndex_ = 0;
  // None until a search finds one.
  std::optional<int> newIndex_;
  bool indexChanged_ = false;
  stage::Ref<QMTimer> delay_;
  bool externalSorting_ = false;
  bool placeholderRemoved_ = false;
};

}  // namespace common
