#include "shop/view/ShopRandomiseSpinComponent.h"

namespace shop {

namespace {

constexpr const char* RANDOMISE_SPIN = "ShopRandomiseSpinComponent.RandomiseSpin";
constexpr double SHRINK_SECONDS = 0.5;
constexpr double DEGREES_A_FRAME = 5;

}  // namespace

void ShopRandomiseSpinComponent::setupRandomiseSpinner(common::SpriteRipper* spriteRipper) {
  spriteRipper->ripButton(art("RandomiseSpinner"), RANDOMISE_SPIN, DELTA_SCALE, DELTA_SCALE, false);
  setupMe(spriteRipper);
  shrinking_ = stage::make<stage::Tween>(this, SHRINK_SECONDS);
  playDefault();
  updateSkin();
}

common::AnimatedSpriteComponent::Sequence ShopRandomiseSpinComponent::sequence(const char* label) const {
  return createSequenceArray(std::string(RANDOMISE_SPIN) + "_" + label);
}

void ShopRandomiseSpinComponent::hold(double scale, bool turns) {
  shrinking_->stop();
  setScale(scale);
  allowedToRotate_ = turns;
}

void ShopRandomiseSpinComponent::loop(const char* label, double scale, bool turns) {
  hold(scale, turns);
  switchToNewState(sequence(label), {this, &ShopRandomiseSpinComponent::defaultStateFunc});
}

void ShopRandomiseSpinComponent::playArrowToSlime() {
  hold(LARGE_SCALE, true);
  playOnce(sequence("arrowToSlime_fra"), {this, &ShopRandomiseSpinComponent::playSpinSlime});
}

void ShopRandomiseSpinComponent::playSlimeToArrow() {
  hold(LARGE_SCALE, true);
  shrinking_->to({{"scaleX", SMALL_SCALE}, {"scaleY", SMALL_SCALE}});
  playOnce(sequence("slimeToArrow_fra"), {this, &ShopRandomiseSpinComponent::endSpin});
}

void ShopRandomiseSpinComponent::endSpin() {
  allowedToRotate_ = false;
  sendEvent(SPIN_COMPLETE);
}

void ShopRandomiseSpinComponent::moveLoop() {
  if (allowedToRotate_) setRotation(rotation() - DEGREES_A_FRAME);
}

}  // namespace shop
