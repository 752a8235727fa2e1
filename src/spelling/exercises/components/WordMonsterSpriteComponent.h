#pragma once

#include "common/render/AnimatedSpriteComponent.h"

namespace spelling {

// The Word Monster, who eats words and burps the wrong ones. Each of its operations breaks off the one
// before.
class WordMonsterSpriteComponent : public common::AnimatedSpriteComponent {
 public:
  static constexpr const char* DEFAULT_ANIM = "WordMonster_Default";
  static constexpr const char* OPEN_ANIM = "WordMonster_Open";
  static constexpr const char* EAT_ANIM = "WordMonster_Eat";
  static constexpr const char* SPIT_ANIM = "WordMonster_Spit";

  void setupWordMonsterSpriteComponent(common::SpriteRipper* spriteRipper, const stage::Point& position);

  void openMouth();
  void closeMouth();
  void eat();
  // So many steps longer than its pictures take.
  void spit(int holdSteps = 0);

 private:
  void play(const Sequence& sequence);
  void shutMouth(const stage::Callback<>& then);
  void rest();

  Sequence openAnimAr_;
  // With all its chews.
  Sequence eatAnimAr_;
  Sequence spitAnimAr_;
  bool mouthIsOpen_ = false;
};

}  // namespace spelling
