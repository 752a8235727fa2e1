/*
 * Plays the monster's sequences and brings it back to its slower default loop after each meal,
 * burp or closing of the mouth. The sequences are fetched once at setup and then handed to
 * playOnce(). eat() and closeMouth() share shutMouth() and differ in what follows it, while spit()
 * starts its pictures directly. mouthIsOpen_ tells shutMouth() whether the current frame belongs
 * to the opening.
 */
#include "spelling/exercises/components/WordMonsterSpriteComponent.h"

#include "common/consts/SoundEffectConsts.h"
#include "common/tools/soundtools/SoundManager.h"

namespace spelling {

using common::SoundEffectConsts;

namespace {

constexpr int EXTRA_CHEWS = 2;
// The pictures of one chew end before this one.
constexpr int LAST_MUNCH_FRAME = 6;
constexpr int HELD_SPIT_FRAME = 9;

}  // namespace

void WordMonsterSpriteComponent::setupWordMonsterSpriteComponent(common::SpriteRipper* spriteRipper,
                                                                 const stage::Point& position) {
  setupAnimatedSpriteComponent(spriteRipper, DEFAULT_ANIM, position);
  setFrameSkip(FRAME_SKIP_6);
  openAnimAr_ = createSequenceArray(OPEN_ANIM);
  spitAnimAr_ = createSequenceArray(SPIT_ANIM);
  const Sequence meal = createSequenceArray(EAT_ANIM);
  // The extra chews take the first six pictures, or fewer if the sequence is shorter. A meal of 10
  // pictures becomes 6 + 6 + 10 = 22. They are appended, so setup is meant to run once.
  const auto chewEnd = meal.begin() + std::min<std::size_t>(LAST_MUNCH_FRAME, meal.size());
  for (int i = 0; i < EXTRA_CHEWS; ++i) eatAnimAr_.insert(eatAnimAr_.end(), meal.begin(), chewEnd);
  eatAnimAr_.insert(eatAnimAr_.end(), meal.begin(), meal.end());
}

void WordMonsterSpriteComponent::openMouth() {
  mouthIsOpen_ = true;
  setFrameSkip(FRAME_SKIP_2);
  playOnce(openAnimAr_);
}

void WordMonsterSpriteComponent::closeMouth() { shutMouth({this, &WordMonsterSpriteComponent::rest}); }

void WordMonsterSpriteComponent::eat() {
  soundManager().playSFX(SoundEffectConsts::DRAG_N_DROP_MUNCH);
  shutMouth({this, [this] { play(eatAnimAr_); }});
}

void WordMonsterSpriteComponent::spit(int holdSteps) {
  soundManager().playSFX(SoundEffectConsts::DRAG_N_DROP_BURP);
  Sequence held = spitAnimAr_;
  // Copies go in before the held picture, so holdSteps = 4 shows it five times in a row. A
  // sequence too short to have that picture is played without the hold. Only the local copy grows,
  // not spitAnimAr_.
  if (held.size() > HELD_SPIT_FRAME)
    held.insert(held.begin() + HELD_SPIT_FRAME, holdSteps, held[HELD_SPIT_FRAME]);
  play(held);
}

void WordMonsterSpriteComponent::play(const Sequence& sequence) {
  mouthIsOpen_ = false;
  setFrameSkip(FRAME_SKIP_2);
  playOnce(sequence, {this, &WordMonsterSpriteComponent::rest});
}

void WordMonsterSpriteComponent::shutMouth(const stage::Callback<>& then) {
  // Read before playOnce() starts another sequence, and set again after it, so a mouth that is
  // only partly open closes from where it is. With the mouth not open, the current frame belongs
  // to some other sequence and 0 is used.
  const int opened = mouthIsOpen_ ? getCurAnimFrame() : 0;
  mouthIsOpen_ = false;
  setFrameSkip(FRAME_SKIP_2);
  playOnce(openAnimAr_, then, true);
  setCurAnimFrame(opened);
}

void WordMonsterSpriteComponent::rest() {
  setFrameSkip(FRAME_SKIP_6);
  playDefaultLoop();
}

}  // namespace spelling
