#pragma once

#include "common/widgets/pictures/MunchingSpriteComponent.h"

namespace spelling {

// The Word Monster, who eats words and burps the wrong ones.
class WordMonsterSpriteComponent : public common::MunchingSpriteComponent {
 public:
  static constexpr const char* DEFAULT_ANIM = "WordMonster_Default";
  static constexpr const char* OPEN_ANIM = "WordMonster_Open";
  static constexpr const char* EAT_ANIM = "WordMonster_Eat";
  static constexpr const char* SPIT_ANIM = "WordMonster_Spit";

  void setupWordMonsterSpriteComponent(common::SpriteRipper* spriteRipper, const stage::Point& position);

  void eat() override;
  // So many steps longer than its pictures take.
  void spit(int holdSteps = 0);

 private:
  Sequence spitAnimAr_;
};

}  // namespace spelling
