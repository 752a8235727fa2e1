#include "spelling/games/wordmonster/WordMonsterSpriteComponent.h"

#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/sound/SoundManager.h"

namespace spelling {

using common::SoundEffectConsts;

namespace {

constexpr int HELD_SPIT_FRAME = 9;

}  // namespace

void WordMonsterSpriteComponent::setupWordMonsterSpriteComponent(common::SpriteRipper* spriteRipper,
                                                                 const stage::Point& position) {
  setupMunchingSpriteComponent(spriteRipper, {DEFAULT_ANIM, OPEN_ANIM, EAT_ANIM}, position);
  spitAnimAr_ = createSequenceArray(SPIT_ANIM);
}

void WordMonsterSpriteComponent::eat() {
  soundManager().playSFX(SoundEffectConsts::DRAG_N_DROP_MUNCH);
  MunchingSpriteComponent::eat();
}

void WordMonsterSpriteComponent::spit(int holdSteps) {
  soundManager().playSFX(SoundEffectConsts::DRAG_N_DROP_BURP);
  Sequence held = spitAnimAr_;
  if (held.size() > HELD_SPIT_FRAME)
    held.insert(held.begin() + HELD_SPIT_FRAME, holdSteps, held[HELD_SPIT_FRAME]);
  play(held);
}

}  // namespace spelling
