#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace shop {

// The arrow on the randomise button. While the avatar is being dressed it is a spinning blob of slime.
class ShopRandomiseSpinComponent : public common::AnimatedSpriteComponent {
 public:
  // The slime is an arrow again.
  static constexpr const char* SPIN_COMPLETE = "ShopRandomiseSpinComponent.SpinComplete";

  void setupRandomiseSpinner(common::SpriteRipper* spriteRipper);

  void playDefault() { loop("default_fra", SMALL_SCALE, false); }
  void playRollOver() { loop("rollOver_fra", LARGE_SCALE, false); }
  void playMouseDown() { loop("mouseDown_fra", LARGE_SCALE, false); }
  void playArrowToSlime();
  void playSlimeToArrow();

  void moveLoop() override;

 private:
  // Drawn so much larger than it rests.
  static constexpr double DELTA_SCALE = 1.2;
  static constexpr double SMALL_SCALE = 1 / DELTA_SCALE;
  static constexpr double LARGE_SCALE = 1;

  Sequence sequence(const char* label) const;
  void loop(const char* label, double scale, bool turns);
  void hold(double scale, bool turns);
  void playSpinSlime() { loop("spinSlime_fra", LARGE_SCALE, true); }
  void endSpin();

  bool allowedToRotate_ = false;
  stage::Ref<stage::Tween> shrinking_;
};

}  // namespace shop
