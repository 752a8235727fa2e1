#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace common {

// A puff of smoke, behind which the avatar changes its clothes. Hidden until it explodes, and again after
// that.
class AvatarSmokeComponent : public AnimatedSpriteComponent {
 public:
  // In the ripper before the set-up.
  static constexpr const char* SMOKE = "AvatarSmokeComponent.Smoke";

  void setupSmokeComponent(SpriteRipper* spriteRipper);
  void explode();

 protected:
  void defaultStateFunc() override;

 private:
  void showMe(bool shown);
};

}  // namespace common
