#pragma once

#include "common/widgets/QMComponent.h"

namespace comprehension {

// Shows one component in a frame that fits it, over the darkened screen. A press beside the frame closes the
// popup, as its close button does. Whoever shows it owns it.
class ComprehensionPopup : public common::QMComponent {
 public:
  // Asks to be taken off the display.
  static constexpr const char* REMOVE_POPUP = "REMOVE_POPUP";

  ComprehensionPopup() { isAnimated = true; }

  // A draggable one has a handle by which it can be held aside to look at what lies under it.
  void setupComprehensionPopup(common::QMComponent* element, common::SpriteRipper* spriteRipper,
                               bool draggable);
  common::QMComponent* element() const { return element_; }

 protected:
  Ground ground() override { return {box_, {}}; }

 private:
  void createCover();
  void createFrame();
  void createHandle();
  void onGrabbed();
  void onLetGo();
  void fadeCover(double opacity);

  stage::Ref<common::QMComponent> element_;
  stage::Ref<stage::Container> cover_ = stage::make<stage::Container>();
  stage::Ref<stage::Container> box_ = stage::make<stage::Container>();
  // Of the frame, in design units.
  double frameWidth_ = 0;
  // Where the box stands, and where it returns.
  stage::Point home_;
};

}  // namespace comprehension
