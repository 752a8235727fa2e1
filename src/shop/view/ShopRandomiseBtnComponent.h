#pragma once

#include "common/widgets/buttons/ButtonComponent.h"
#include "shop/view/ShopRandomiseSpinComponent.h"

namespace shop {

// Dresses the avatar at random. From its click until the avatar is dressed it spins and stays locked.
class ShopRandomiseBtnComponent : public common::ButtonComponent {
 public:
  static constexpr const char* RANDOMISE_BTN = "ShopRandomiseBtn.RandomiseBtn";

  void setupRandomiseBtn(common::SpriteRipper* spriteRipper);

  void playArrowToSlime() { spinner_->playArrowToSlime(); }
  // The button unlocks itself at the end.
  void playSlimeToArrow() { spinner_->playSlimeToArrow(); }

  void gotoDefaultFrame() override;

 protected:
  void gotoRollOverFrame() override;
  void gotoMouseDownFrame() override;
  void gotoLockedFrame() override;

 private:
  stage::Ref<ShopRandomiseSpinComponent> spinner_;
};

}  // namespace shop
