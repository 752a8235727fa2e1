/*
 * Lets a thrown item grow as if it flew towards the player. At full size it changes to its hit
 * picture and sends WAS_HIT_BY_ITEM once, then fades away and is destroyed. Setup picks the kind,
 * on which picture, damage and both sounds depend, and must run before these are asked for.
 */
#include "minigames/whackapirate/ThrownItemsComponent.h"

#include <algorithm>

#include "common/tools/consts/SoundEffectConsts.h"

namespace minigames {

using S = common::SoundEffectConsts;

struct ThrownItemsComponent::Kind {
  std::string_view name;
  int damage;
  const char* deflectSound;
  const char* playerHitSound;
};

// In the order of their pictures. Those of the same things when they have hit follow.
const ThrownItemsComponent::Kind ThrownItemsComponent::KINDS[] = {
    {TYPE_THROWN_ORANGE, 1, S::WHACK_A_PIRATE_DEFLECT_FRUIT, S::WHACK_A_PIRATE_PLAYER_HIT_BY_FRUIT},
    {TYPE_THROWN_ROCK, 2, S::WHACK_A_PIRATE_DEFLECT_ROCKS, S::WHACK_A_PIRATE_PLAYER_HIT_BY_ROCKS},
    {TYPE_THROWN_PLANK, 5, S::WHACK_A_PIRATE_DEFLECT_WOOD, S::WHACK_A_PIRATE_PLAYER_HIT_BY_WOOD},
};

namespace {

// The plank's weight starts at 25 and gains 1 a second from second 61, while the orange's function
// gives -2 throughout.
const std::vector<Chances::Kind> CHANCES = {
    {ThrownItemsComponent::TYPE_THROWN_ORANGE, 100, [](int, int) { return -2; }},
    {ThrownItemsComponent::TYPE_THROWN_ROCK, 50, [](int, int) { return 0; }},
    {ThrownItemsComponent::TYPE_THROWN_PLANK, 25, [](int s, int) { return int(s > 60); }},
};

constexpr double SCALE_AT_PLAYER = 1.5;
// Growing from 1 to 1.5 takes about 50 frames, which is the time left to deflect the item.
constexpr double GROWTH = 0.01;
constexpr double FADING = 0.02;

}  // namespace

Chances ThrownItemsComponent::chances() { return {CHANCES, TYPE_THROWN_ORANGE}; }

void ThrownItemsComponent::setupThrownItemsComponent(common::SpriteRipper* spriteRipper,
                                                     std::string_view type, stage::Point place) {
  kind_ = std::ranges::find(KINDS, type, &Kind::name);
  hasHitPlayer_ = false;
  // A reused item may still be enlarged and faded. Without the reset it would count as a hit in
  // its first frame.
  setScale(1);
  setOpacity(1);
  appear(spriteRipper, THROWN_ITEMS_COMPONENT_NAME, place, static_cast<int>(kind_ - KINDS));
}

int ThrownItemsComponent::damageValue() const { return kind_->damage; }
const char* ThrownItemsComponent::getDeflectSoundString() const { return kind_->deflectSound; }
const char* ThrownItemsComponent::getPlayerHitSoundString() const { return kind_->playerHitSound; }

void ThrownItemsComponent::move() {
  if (!hasHitPlayer_) {
    // Leaves early, so nothing fades while the item is still growing.
    if (scaleX() < SCALE_AT_PLAYER) return setScale(scaleX() + GROWTH);
    // From now on move() skips this block, so the event is not repeated while the item fades.
    hasHitPlayer_ = true;
    // The hit pictures follow the three normal ones: the orange goes from 0 to 3.
    setCurAnimFrame(static_cast<int>(kind_ - KINDS + std::ssize(KINDS)));
    sendEvent(WAS_HIT_BY_ITEM);
  }
  // Fading starts in the frame of the hit and takes about 50 frames from full opacity.
  setOpacity(opacity() - FADING);
  if (opacity() < 0) destroyMe();
}

}  // namespace minigames
