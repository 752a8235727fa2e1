#include "shop/view/ShopRandomiseBtnComponent.h"

namespace shop {

void ShopRandomiseBtnComponent::setupRandomiseBtn(common::SpriteRipper* spriteRipper) {
  spriteRipper->ripButton(art("RandomiseBtn"), RANDOMISE_BTN);
  setupButtonComponent(spriteRipper, RANDOMISE_BTN, {}, RANDOMISE_BTN);
  setupLockedAnimAr();
  spinner_ = stage::make<ShopRandomiseSpinComponent>();
  spinner_->setupRandomiseSpinner(spriteRipper);
  spinner_->setPosition({skinWidth() / 2.0, skinHeight() / 2.0});
  spinner_->addEventListener(ShopRandomiseSpinComponent::SPIN_COMPLETE, this,
                             &ShopRandomiseBtnComponent::unlockMe);
  addComponent(spinner_);
}

void ShopRandomiseBtnComponent::gotoDefaultFrame() {
  ButtonComponent::gotoDefaultFrame();
  spinner_->playDefault();
}

void ShopRandomiseBtnComponent::gotoRollOverFrame() {
  ButtonComponent::gotoRollOverFrame();
  spinner_->playRollOver();
}

void ShopRandomiseBtnComponent::gotoMouseDownFrame() {
  ButtonComponent::gotoMouseDownFrame();
  spinner_->playMouseDown();
}

void ShopRandomiseBtnComponent::gotoLockedFrame() {
  ButtonComponent::gotoLockedFrame();
  spinner_->playDefault();
}

}  // namespace shop
