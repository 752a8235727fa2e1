#pragma once

#include "common/widgets/QMComponent.h"
#include "common/widgets/text/FteTextComponent.h"

namespace spelling {

// A word that the student drags about. Its home is where it was set up. Locked, it can't be picked up.
class DragableTextSpriteComponent : public common::QMComponent {
 public:
  static constexpr const char* DRAG_STARTED = "OLDDragableTextSpriteComponent.DragStarted";
  static constexpr const char* DRAG_MOVED = "OLDDragableTextSpriteComponent.DragMoved";
  static constexpr const char* DRAG_RELEASED = "OLDDragableTextSpriteComponent.DragReleased";

  void setupDragableTextSpriteComponent(const std::string& word, int fontSize, const stage::Point& position);
  const std::string& word() const { return name(); }

  // It becomes visible after so many ms, and flies from where it is then.
  void tweenHome(double delay = 0);
  void changeHome(const stage::Point& home) { home_ = home; }

  void enableMe() override;
  // A word that is being dragged flies home.
  void disableMe() override;

 private:
  void startDrag();
  void releaseDrag();

  stage::Point home_;
  bool isDragged_ = false;
};

}  // namespace spelling
