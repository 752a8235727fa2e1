#include "blockstack/assets/BlockStackSounds.h"

#include "common/tools/MathTools.h"
#include "common/tools/sound/SoundManager.h"

namespace blockstack {

using common::SoundManager;
using S = BlockStackSounds;

namespace {

constexpr const char* SEA_EAGLES = "SfxSeaEagles";
constexpr const char* WAVES[] = {"SfxWaves1", "SfxWaves2"};
constexpr const char* SPLASHES[] = {"SfxSplash1", "SfxSplash2", "SfxSplash3"};

constexpr common::ExerciseSound SOUNDS[] = {
    {"IceHit", S::ICE_HIT},       {"MetalHit", S::METAL_HIT},   {"RockHit", S::ROCK_HIT},
    {"RubberHit", S::RUBBER_HIT}, {"StickyHit", S::STICKY_HIT}, {"WoodHit", S::WOOD_HIT},
    {"SeaEagles", SEA_EAGLES},    {"Splash1", SPLASHES[0]},     {"Splash2", SPLASHES[1]},
    {"Splash3", SPLASHES[2]},     {"Waves1", WAVES[0]},         {"Waves2", WAVES[1]},
    {"Wind", "SfxWind"},
};

void repeat(const char* sound, double leastPause, double mostPause, double volume) {
  SoundManager::getInstance().playSFX(sound, {}, common::SoundEffectPlayer::INFINITE_LOOPS, leastPause,
                                      mostPause, volume);
}

}  // namespace

void BlockStackSounds::precache() { SoundManager::getInstance().addToSFXLibrary(SOUNDS); }

void BlockStackSounds::startAmbience() {
  for (const char* waves : WAVES) repeat(waves, 2, 10, 0.5);
  repeat(SEA_EAGLES, 10, 20, 1);
}

void BlockStackSounds::playSplash() {
  SoundManager::getInstance().playSFX(SPLASHES[common::MathTools::randomIndex(std::size(SPLASHES))]);
}

}  // namespace blockstack
