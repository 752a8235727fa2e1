#include "customspelling/view/parts/CSWordMonsterComponent.h"

#include "common/tools/sound/SoundManager.h"

namespace customspelling {

namespace {

constexpr const char* SEQUENCES = "CSWordMonsterComponent.";
constexpr const char* LIBRARY = "assets.customspelling.";
constexpr const char* IDLE = "WordMonster_Default";
constexpr const char* OPEN = "WordMonster_Open";
constexpr const char* EAT = "WordMonster_Eat";

}  // namespace

void CSWordMonsterComponent::setupWordMonsterComponent(common::SpriteRipper* spriteRipper, double size,
                                                       const stage::Point& place) {
  for (const std::string clip : {IDLE, OPEN, EAT})
    spriteRipper->ripMovieClip(art(LIBRARY + clip), SEQUENCES + clip, size, size, false);
  setupMunchingSpriteComponent(
      spriteRipper,
      {std::string(SEQUENCES) + IDLE, std::string(SEQUENCES) + OPEN, std::string(SEQUENCES) + EAT}, place);
  setTakesInput(false);
}

void CSWordMonsterComponent::eat() {
  isEating_ = true;
  soundManager().playSFX(MUNCH_SOUND);
  MunchingSpriteComponent::eat();
}

void CSWordMonsterComponent::rest() {
  isEating_ = false;
  MunchingSpriteComponent::rest();
}

}  // namespace customspelling
