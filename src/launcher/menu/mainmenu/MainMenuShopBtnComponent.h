#pragma once

#include "common/widgets/avatar/AvatarManager.h"

namespace launcher {

// The shop's tile: the student's avatar looks out of a round window, and now and then a ring shines round it.
class MainMenuShopBtnComponent : public common::QMComponent {
 public:
  MainMenuShopBtnComponent() { isAnimated = true; }

  void setupShopBtnComponent(common::SpriteRipper* spriteRipper, int avatarID);
  void animateMe() override;

  // Without the ring.
  double width() const override { return backing_->skinWidth() * scaleX(); }

 private:
  void createAvatar(int avatarID);

  stage::Ref<common::StaticSpriteComponent> backing_;
  stage::Ref<common::AnimatedSpriteComponent> emitRing_;
};

}  // namespace launcher
