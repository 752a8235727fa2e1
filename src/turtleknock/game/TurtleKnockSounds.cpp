#include "turtleknock/game/TurtleKnockSounds.h"

#include "common/tools/MathTools.h"
#include "common/tools/sound/SoundManager.h"
#include "stage/library/Library.h"
#include "turtleknock/levels/TKPobObject.h"

namespace turtleknock {

namespace {

using P = TKPobObject;

constexpr const char* FIRE_CANNON = "SFX_FireCannon";
constexpr const char* TURTLE_ENTER_WATER = "SFX_TurtleEnterWater";
constexpr const char* SPLASH_01 = "SFX_Splash01";
constexpr const char* SPLASH_02 = "SFX_Splash02";
constexpr const char* SPLASH_03 = "SFX_Splash03";
constexpr const char* LEVEL_COMPLETE = "SFX_LevelComplete";

constexpr common::ExerciseSound SOUNDS[] = {
    {"SFX_FireCannon", FIRE_CANNON},  {"SFX_TurtleEnterWater", TURTLE_ENTER_WATER},
    {"SFX_WaterSplash01", SPLASH_01}, {"SFX_WaterSplash02", SPLASH_02},
    {"SFX_WaterSplash03", SPLASH_03}, {"assets.turtleknock.SFX_LevelComplete", LEVEL_COMPLETE},
    {"SFX_Bg01", "SFX_BG01Loop"},     {"SFX_Bg02", "SFX_BG02Loop"},
    {"SFX_Bg03", "SFX_BG03Loop"},
};

struct BackgroundSound {
  const char* key;
  const char* uid;
  double mostSecondsBefore;
};

constexpr BackgroundSound BACKGROUND[] = {
    {"SFX_BG01Loop", "SFX_BG01_UID", 10},
    {"SFX_BG02Loop", "SFX_BG02_UID", 8},
    {"SFX_BG03Loop", "SFX_BG03_UID", 8},
};

// Each has four sounds, numbered from 01, in the order of TKStuff::Break. The first one tells of damage too.
constexpr const char* BREAKINGS[] = {"", "SFX_Explosion", "SFX_GlassBreak", "SFX_WoodExplosion"};
constexpr int SOUNDS_OF_A_BREAKING = 4;

std::string breakingKey(TKStuff::Break breaks, std::size_t number) {
  return BREAKINGS[static_cast<int>(breaks)] + ("0" + std::to_string(number));
}

common::SoundManager& manager() { return common::SoundManager::getInstance(); }

}  // namespace

void TurtleKnockSounds::precache() {
  manager().addToSFXLibrary(SOUNDS);
  for (const auto breaks : {TKStuff::Break::BOMB, TKStuff::Break::GLASS, TKStuff::Break::WOOD})
    for (int number = 1; number <= SOUNDS_OF_A_BREAKING; ++number) {
      const std::string name = breakingKey(breaks, number);
      manager().addToSFXLibrary(stage::Library::instance().find(name), name);
    }
}

void TurtleKnockSounds::playBackground() {
  for (const BackgroundSound& sound : BACKGROUND)
    manager().playSFX(sound.key, sound.uid, 0, sound.mostSecondsBefore);
}

void TurtleKnockSounds::pauseBackground() {
  for (const BackgroundSound& sound : BACKGROUND) manager().pauseSFX(sound.uid);
}

void TurtleKnockSounds::playShot() { manager().playSFX(FIRE_CANNON); }

void TurtleKnockSounds::playSplash(std::string_view itemType) {
  const bool isTurtle = TKPobKind::isTurtle(itemType);
  if (isTurtle) manager().playSFX(TURTLE_ENTER_WATER);
  if (isTurtle || itemType == P::STONE_MED || itemType == P::STONE_SMALL || itemType == P::CANNONBALL)
    return manager().playSFX(SPLASH_03);
  manager().playSFX(itemType == P::STONE_LARGE ? SPLASH_02 : SPLASH_01);
}

void TurtleKnockSounds::playDamage(TKStuff::Break breaks, double volume) {
  if (breaks == TKStuff::Break::GLASS || breaks == TKStuff::Break::WOOD)
    manager().playSFX(breakingKey(breaks, 1), {}, 1, 0, 0, volume);
}

void TurtleKnockSounds::playBreaking(TKStuff::Break breaks) {
  manager().playSFX(breakingKey(breaks, common::MathTools::randomIndex(SOUNDS_OF_A_BREAKING) + 1));
}

void TurtleKnockSounds::playBonus() { manager().playSFX(TURTLE_ENTER_WATER); }
void TurtleKnockSounds::playLevelComplete() { manager().playSFX(LEVEL_COMPLETE); }

}  // namespace turtleknock
