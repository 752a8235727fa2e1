#pragma once

#include "launcher/menu/NodeMenuView.h"
#include "launcher/menu/islands/FloatingIslandSelectionComponent.h"
#include "stage/input/PanGesture.h"
#include "stage/input/WheelEvent.h"

namespace launcher {

// Base of the views whose choices are islands in the sky. One stands in the middle, its neighbours peep in
// from both sides; a swipe or the wheel brings the next one, and a click chooses any that is seen. While the
// row moves, or the finger that moved it is down, nothing can be chosen.
class FloatingIslandMenuView : public NodeMenuView {
 public:
  static constexpr const char* FLOATING_ISLAND_BACKGROUND = "FloatingIslandMenuViewSubjectNodeBackgroundName";

  FloatingIslandMenuView(const stage::Ref<NoDataMenuNode>& node, common::SpriteRipper* spriteRipper)
      : NodeMenuView(node, spriteRipper) {}

  void enableMe() override;
  void disableMe() override;

 protected:
  void buildViewTemplate() override;

  // For populateView(): adds an island at the right end of the row.
  FloatingIslandSelectionComponent* createFloatingIslandSelectionComponent(std::string_view buttonSpriteName,
                                                                           std::string_view labelSpriteName);
  // Brings each island to its place. populateView() ends with it, without a tween.
  void updateIslandPositions(bool requiresTween = true);

  // `index` counts from the left, in the order of creation.
  virtual void onFloatingIslandSelected(int index) = 0;

 private:
  void onIslandClick(const stage::Event& event);
  void onSwipe(const stage::GestureEvent& event);
  void onWheel(stage::WheelEvent& event);
  // By so many islands.
  void slide(int places);
  void slideComplete();
  void onMouseUpOrMouseLeave();
  void checkIfUnlockTimerCanStart();
  void lockFloatingIslands();
  void unlockFloatingIslands();

  std::vector<stage::Ref<FloatingIslandSelectionComponent>> floatingIslandsAr_;
  // Of the island in the middle.
  int activeIndex_ = 0;
  bool isTweening_ = false;
  bool isMouseDown_ = false;
  // A pan, since small fingers often rest before they move.
  stage::Ref<stage::PanGesture> swipeGesture_ =
      stage::make<stage::PanGesture>(this, stage::Gesture::HORIZONTAL);
  stage::Ref<common::QMTimer> unlockTimer_;
};

}  // namespace launcher
