#include "sheepbounce/assets/SheepBounceAssets.h"

#include "common/tools/sound/SoundManager.h"
#include "stage/library/Library.h"

namespace sheepbounce {

using A = SheepBounceAssets;

namespace {

constexpr const char* RIPPER_KEY = "SheepBounceSpriteGroup";

constexpr arcade::QMGameRipper::Sprite SPRITES[] = {
    {"SideBouncePad", A::ASSET_SHEEPBOUNCE_BOUNCEPAD},
    {"StarBlue", A::ASSET_SHEEPBOUNCE_STAR_BLUE},
    {"StarRed", A::ASSET_SHEEPBOUNCE_STAR_RED},
    {"StarYellow", A::ASSET_SHEEPBOUNCE_STAR_YELLOW},
    {"StarGreen", A::ASSET_SHEEPBOUNCE_STAR_GREEN},
    {"BouncerAngry", A::ASSET_SHEEPBOUNCE_BOUNCER_ANGRY},
    {"assets.sheepbounce.Background", A::ASSET_SHEEPBOUNCE_GAME_BG},
    {"AssetMultiSheep", A::ASSET_SHEEPBOUNCE_MULTISHEEP},
};

constexpr common::ExerciseSound SOUNDS[] = {
    {"SFX_Boing", A::SFX_BOING},      {"SFX_GroundHit", A::SFX_GROUND_HIT},
    {"SFX_Bumper", A::SFX_BUMPER},    {"SFX_BoundHit", A::SFX_BOUND_HIT},
    {"SFX_StarHit", A::SFX_STAR_HIT}, {"SFX_Multisheep", A::SFX_MULTISHEEP},
};

}  // namespace

void SheepBounceAssets::ripSprites(arcade::QMGameRipper& ripper, const char* characterClass,
                                   double shadowScale) {
  stage::Library& library = stage::Library::instance();
  ripper.rip(library.find(characterClass), ASSET_SHEEPBOUNCE_CHARACTER, RIPPER_KEY);
  ripper.rip(library.find("SheepShadowAsset"), ASSET_SHEEPBOUNCE_SHEEP_SHADOW, RIPPER_KEY, shadowScale);
  ripper.ripArray(SPRITES, RIPPER_KEY);
}

void SheepBounceAssets::precacheSounds() { common::SoundManager::getInstance().addToSFXLibrary(SOUNDS); }

}  // namespace sheepbounce
