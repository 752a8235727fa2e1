#include "launcher/menu/mainmenu/MainMenuShopBtnComponent.h"

#include "stage/display/Frames.h"

namespace launcher {

namespace {

constexpr const char* BACKING = "MainMenuShopBtnComponent.Backing";
constexpr const char* EMIT_RING = "MainMenuShopBtnComponent.EmitRing";

// In design units.
constexpr stage::Point RING = {-33, -42};
constexpr stage::Point AVATAR = {-10, -25};
constexpr double AVATAR_SCALE = 0.5;
constexpr stage::Point WINDOW = {15.15, 6.35};
constexpr double WINDOW_RADIUS = 50;

constexpr double RING_TIME_IN_MS = 10'000;

}  // namespace

void MainMenuShopBtnComponent::setupShopBtnComponent(common::SpriteRipper* spriteRipper, int avatarID) {
  setName("MainMenuShopBtnComponent");
  drawFrom(spriteRipper);
  emitRing_ = createAnimatedSprite(EMIT_RING, art(EMIT_RING), RING.x, RING.y);
  emitRing_->setFrameSkip(common::AnimatedSpriteComponent::FRAME_SKIP_2);
  emitRing_->setTakesInput(false);
  backing_ = createStaticSprite(BACKING, art(BACKING));
  createAvatar(avatarID);
  createQMTimer(nullptr, RING_TIME_IN_MS, 0,
                {this, [this] { emitRing_->setVisible(!emitRing_->visible()); }});
  enableMe();
}

void MainMenuShopBtnComponent::animateMe() {
  if (!stage::Frames::instance().isForSlowMotion()) return;
  // Two steps at once, so that nothing slows down.
  QMComponent::animateMe();
  QMComponent::animateMe();
}

void MainMenuShopBtnComponent::createAvatar(int avatarID) {
  const auto avatar = stage::make<common::AvatarManager>();
  // The backing shows a friend until it is there.
  avatar->setupAvatarManager(pictures(), avatarID, AVATAR_SCALE, false, true);
  avatar->setPosition({AVATAR.x * scaleAmount(), AVATAR.y * scaleAmount()});
  addComponent(avatar);

  const auto window = stage::make<stage::Container>();
  const double radius = WINDOW_RADIUS * scaleAmount();
  window->graphics().fillCircle({radius, radius}, radius, 0);
  window->setPlace(WINDOW.x * scaleAmount(), WINDOW.y * scaleAmount());
  addChild(window);
  avatar->setMask(window);
}

}  // namespace launcher
