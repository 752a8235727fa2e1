#include "common/widgets/buttons/ButtonComponent.h"

#include "common/widgets/SecondTap.h"

namespace common {

void ButtonComponent::setupButtonComponent(SpriteRipper* spriteRipper, std::string_view seqNameBase,
                                           const std::optional<stage::Point>& point, std::string_view name) {
  setupButton(spriteRipper, seqNameBase, point, name);
}

void ButtonComponent::enableStateLooping(bool rollOverLoop, bool mouseDownLoop, bool lockedLoop,
                                         bool deactiveLoop) {
  setLooping(State::ROLL_OVER, rollOverLoop);
  setLooping(State::MOUSE_DOWN, mouseDownLoop);
  setLooping(State::LOCKED, lockedLoop);
  setLooping(State::DEACTIVATED, deactiveLoop);
}

void ButtonComponent::setText(const std::string& btnLabelStr, const TextSettings& settings,
                              const std::optional<stage::Point>& point) {
  if (!bitmapSkin()) return;
  if (!bitmapText_) {
    bitmapText_ = stage::make<FteTextComponent>();
    addComponent(bitmapText_);
  }
  bitmapText_->createTextFromString(btnLabelStr, settings);
  const double scale = scaleAmount();
  const stage::Point offset = point ? stage::Point{point->x * scale, point->y * scale}
                                    : stage::Point{(bitmapSkin()->width() - bitmapText_->width()) / 2,
                                                   (bitmapSkin()->height() - bitmapText_->height()) / 2};
  bitmapText_->setPlace(bitmapSkin()->x() + offset.x, bitmapSkin()->y() + offset.y);
}

void ButtonComponent::onBtnClick(stage::Event& event) {
  event.stopImmediatePropagation();
  if (locked()) return sendEvent(CLICK_LOCKED, true);
  if (doubleClickIsOne) SecondTap::ignoreOn(*this);
  sendEvent(CLICK);
  playClickSound();
}

void ButtonComponent::lockMe() {
  if (!locked()) SpriteButton::lockMe();
}

void ButtonComponent::clearComponentData() {
  SpriteButton::clearComponentData();
  bitmapText_ = nullptr;
}

}  // namespace common
