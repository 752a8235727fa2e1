#include "launcher/menu/islands/FloatingIslandSelectionComponent.h"

#include "stage/input/PointerEvent.h"

namespace launcher {

namespace {

constexpr double POP_TWEEN_ORIG_SCALE = 0.2;
constexpr double POP_TWEEN_DEST_SCALE = 1;
// Below the island's middle, in design units.
constexpr double LABEL_Y_POS = 300;

}  // namespace

FloatingIslandSelectionComponent::FloatingIslandSelectionComponent(common::SpriteRipper* spriteRipper,
                                                                   std::string_view buttonSpriteName,
                                                                   std::string_view labelSpriteName) {
  isAnimated = true;
  setChildrenTakeInput(false);
  const auto island = stage::make<IslandButtonComponent>();
  island->setupIslandButtonComponent(spriteRipper, buttonSpriteName);
  addComponent(island);
  const auto label = stage::make<common::AnimatedSpriteComponent>();
  label->setupAnimatedSpriteComponent(spriteRipper, labelSpriteName, translatePoint(0, LABEL_Y_POS, false));
  addComponent(label);

  setScale(POP_TWEEN_ORIG_SCALE);
  const auto pop = stage::make<stage::Tween>(this);
  pop->setEasing(stage::easing::elasticOut);
  pop->to({{"scaleX", POP_TWEEN_DEST_SCALE}, {"scaleY", POP_TWEEN_DEST_SCALE}});
}

void FloatingIslandSelectionComponent::enableMe() {
  QMComponent::enableMe();
  setHandCursor(true);
  addEventListener(stage::PointerEvent::CLICK, this, &FloatingIslandSelectionComponent::onMouseClick);
}

void FloatingIslandSelectionComponent::disableMe() {
  QMComponent::disableMe();
  setHandCursor(false);
  removeEventListener(stage::PointerEvent::CLICK, this, &FloatingIslandSelectionComponent::onMouseClick);
}

void FloatingIslandSelectionComponent::onMouseClick() {
  if (!locked()) sendEvent(ISLAND_CLICK);
}

}  // namespace launcher
