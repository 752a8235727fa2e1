#include "common/widgets/popups/PopupShell.h"

#include "common/tools/events/PopupEvent.h"
#include "common/widgets/SecondTap.h"

namespace common {

namespace {

constexpr double SHAKE_SECONDS = 0.05;
constexpr int SHAKE_RUNS = 6;
constexpr double SHAKE_WAY = 10;

}  // namespace

void PopupShell::setupMe() {
  buildStage();
  enable();
}

void PopupShell::buildStage() {
  createDarkCover();
  createBacking();
}

void PopupShell::createDarkCover() {
  spriteRipper->ripSprite(art("DarkCoverAsset"), DarkCoverComponent::DARK_COVER);
  darkCoverComponent = stage::make<DarkCoverComponent>();
  darkCoverComponent->setupDarkCoverComponent(spriteRipper);
  addChild(darkCoverComponent);
  darkCoverComponent->showMe();
  setDarkCoverShouldBeZeroAlpha(darkCoverShouldBeZeroAlpha_);
}

void PopupShell::createBacking(stage::LibraryClass* backingAssetClass) {
  const stage::Ref<stage::LibraryClass> asset =
      backingAssetClass ? backingAssetClass : art("BackingAsset").get();
  backingComponent = createStaticSprite("backingAssetFrameName", asset);
  centreMC(backingComponent);
  scaledDefaultX_ = backingComponent->x();
}

void PopupShell::setDarkCoverShouldBeZeroAlpha(bool darkCoverShouldBeZeroAlpha) {
  darkCoverShouldBeZeroAlpha_ = darkCoverShouldBeZeroAlpha;
  if (darkCoverComponent) darkCoverComponent->setOpacity(darkCoverShouldBeZeroAlpha ? 0 : 1);
}

void PopupShell::enable() {
  addEventListener(ButtonComponent::CLICK, this, &PopupShell::onButtonClick);
  addEventListener(ButtonComponent::ROLL_OVER, this, &PopupShell::onButtonRollOver);
  addEventListener(DarkCoverComponent::SHAKE_THE_POPUP, this, &PopupShell::shakeMe);
  QMView::enable();
}

void PopupShell::disable() {
  removeEventListener(ButtonComponent::CLICK, this, &PopupShell::onButtonClick);
  removeEventListener(ButtonComponent::ROLL_OVER, this, &PopupShell::onButtonRollOver);
  removeEventListener(DarkCoverComponent::SHAKE_THE_POPUP, this, &PopupShell::shakeMe);
  QMView::disable();
}

void PopupShell::shakeMe() {
  if (!backingComponent) return;
  backingComponent->setX(scaledDefaultX_);
  const auto shake = stage::make<stage::Tween>(backingComponent.get(), SHAKE_SECONDS);
  shake->setRuns(SHAKE_RUNS);
  shake->to("x", scaledDefaultX_ - SHAKE_WAY);
}

void PopupShell::closePopup() {
  SecondTap::ignore(stage());
  sendPopupEvent(PopupEvent::CLOSE_CLICK);
  clearViewData();
}

void PopupShell::clearViewData() {
  if (darkCoverComponent) clearSingleComponent(darkCoverComponent);
  darkCoverComponent = nullptr;
  clearComponents();
  backingComponent = nullptr;
  sendEvent(PopupEvent::REMOVE_ME);
  QMView::clearViewData();
}

void PopupShell::sendPopupEvent(std::string_view eventName, const stage::Value& eventBody) {
  dispatchEvent(PopupEvent(eventName, eventBody));
}

}  // namespace common
