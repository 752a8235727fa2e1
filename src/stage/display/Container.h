#pragma once

#include <vector>

#include "stage/display/DisplayObject.h"

namespace stage {

// A display object with children, the last on top, and a vector layer below them. Adding a child takes it out
// of its old parent; removing one destroys nothing. addedToStage is sent inside the adding call to the object
// and all below it, parents first.
class Container : public DisplayObject {
 public:
  Container();

  void addChild(DisplayObject* child);
  void addChildAt(DisplayObject* child, int index);
  // Removing what is not there does nothing.
  void removeChild(DisplayObject* child);
  void removeChildAt(int index);
  void removeChildren();

  int childCount() const { return static_cast<int>(children_.size()); }
  // None outside the list.
  DisplayObject* childAt(int index) const;
  // -1 when it is no child of this one.
  int childIndex(const DisplayObject* child) const;
  void setChildIndex(DisplayObject* child, int index);
  void swapChildren(DisplayObject* first, DisplayObject* second);
  void raiseToTop(DisplayObject* child);
  void placeAbove(DisplayObject* child, const DisplayObject* below);
  void placeBelow(DisplayObject* child, const DisplayObject* above);
  DisplayObject* childNamed(std::string_view name) const;
  // At any depth; true for the container itself.
  bool contains(const DisplayObject* object) const;

  Graphics& graphics();

  // Whether it takes pointer and touch itself; its children may all the same.
  bool takesInput() const { return takesInput_; }
  void setTakesInput(bool takes) { takesInput_ = takes; }
  // When its children take none, a hit on them counts as a hit on this one.
  bool childrenTakeInput() const { return childrenTakeInput_; }
  void setChildrenTakeInput(bool take) { childrenTakeInput_ = take; }
  // The pointer is a hand over this object and all below it.
  bool handCursor() const { return handCursor_; }
  void setHandCursor(bool hand) { handCursor_ = hand; }

 protected:
  ~Container() override;

  void paintContent(Painter& painter, const Matrix& matrix, double opacity) const override;
  Rectangle measureContent() const override;
  void joinTurned(const Matrix& matrix, Rectangle& sum) const override;
  bool contentContains(Point own) const override;
  ConvexShape maskShape() const override;

 private:
  friend class PointerTarget;

  void letGo(int index);
  void move(int from, int to);

  std::vector<Ref<DisplayObject>> children_;
  std::unique_ptr<Graphics> graphics_;
  bool takesInput_ = true;
  bool childrenTakeInput_ = true;
  bool handCursor_ = false;
};

}  // namespace stage
