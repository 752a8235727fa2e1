#include "penpen/game/PenpenSounds.h"

#include "common/tools/sound/SoundManager.h"
#include "penpen/game/PenpenConsts.h"

namespace penpen {

namespace {

constexpr const char* WIND = "SFX_BGMountLoop";
constexpr const char* CAVE = "SFX_BGCaveLoop";
constexpr const char* UNDERWATER = "SFX_BGWaterLoop";

constexpr common::ExerciseSound SOUNDS[] = {
    {"SFX_PickupHit", PenpenSounds::PICKUP},
    {"SFX_ObstacleHit", PenpenSounds::OBSTACLE},
    {"SFX_JetpackLoop", PenpenSounds::JETPACK},
    {"SFX_GameOver", PenpenSounds::GAME_OVER},
    {"assets.penpen.SFX_LevelComplete", PenpenSounds::LEVEL_COMPLETE},
    {"SFX_GameComplete", PenpenSounds::GAME_COMPLETE},
    {"SFX_SlowmoEnter", PenpenSounds::SLOWMO_ENTER},
    {"SFX_SlowmoExit", PenpenSounds::SLOWMO_EXIT},
    {"SFX_SlowmoHeartbeart", PenpenSounds::SLOWMO_HEARTBEAT},
    {"SFX_BgWind", WIND},
    {"SFX_BgCave", CAVE},
    {"SFX_BgUnderwater", UNDERWATER},
};

// The air of each world.
struct Air {
  std::string_view world;
  const char* sound;
};

constexpr Air AIRS[] = {
    {PenpenConsts::WORLD_MOUNTAIN, WIND},
    {PenpenConsts::WORLD_CAVE, CAVE},
    {PenpenConsts::WORLD_UNDERWATER, UNDERWATER},
};

common::SoundManager& manager() { return common::SoundManager::getInstance(); }

}  // namespace

void PenpenSounds::addSFX() { manager().addToSFXLibrary(SOUNDS); }

void PenpenSounds::playWorld(const char* world) {
  for (const Air& air : AIRS)
    if (air.world == world) manager().playSFX(air.sound, BG_UID);
}

void PenpenSounds::pauseAll() {
  for (const char* uid : {JETPACK_UID, BG_UID, SLOWMO_ENTER_UID, SLOWMO_HEARTBEAT_UID, SLOWMO_EXIT_UID})
    manager().pauseSFX(uid);
}

}  // namespace penpen
