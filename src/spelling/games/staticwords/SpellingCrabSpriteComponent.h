#pragma once

#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "spelling/games/WordCarrierComponent.h"

namespace spelling {

// A crab that holds up a word. When it was the right one, a cage falls over it and takes it up and away.
class SpellingCrabSpriteComponent : public WordCarrierComponent {
 public:
  static constexpr const char* CRAB_DEFAULT_ANIM = "CrabDefaultAnim";
  static constexpr const char* CRAB_RIGHT_ANIM = "CrabRightAnim";
  static constexpr const char* CRAB_WRONG_ANIM = "CrabWrongAnim";
  static constexpr const char* CAGE_SPRITE_NAME = "CrabCage";

  // It begins anywhere in its loop, so that no two crabs move alike.
  void setupCrabSpriteComponent(common::SpriteRipper* spriteRipper, const stage::Point& position);

  void right() override;
  void wrong() override;
  void clearComponentData() override;

 private:
  void rightStateFunc();
  void rest();

  Sequence rightAnimAr_;
  Sequence wrongAnimAr_;
  stage::Ref<common::StaticSpriteComponent> crabCage_;
  // From the top of the screen down to the crab, where the cage falls and rises.
  double wayOfCage_ = 0;
};

}  // namespace spelling
