#include "penpen/game/PenpenSounds.h"

#include "common/tools/soundtools/SoundManager.h"
#include "penpen/game/PenpenConsts.h"
#include "stage/library/Library.h"

namespace penpen {

namespace {

struct Sound {
  const char* key;
  const char* assetClass;
  // Of which it is the air.
  const char* world = "";
};

constexpr Sound SOUNDS[] = {
    {PenpenSounds::PICKUP, "SFX_PickupHit"},
    {PenpenSounds::OBSTACLE, "SFX_ObstacleHit"},
    {PenpenSounds::JETPACK, "SFX_JetpackLoop"},
    {PenpenSounds::GAME_OVER, "SFX_GameOver"},
    {PenpenSounds::LEVEL_COMPLETE, "assets.penpen.SFX_LevelComplete"},
    {PenpenSounds::GAME_COMPLETE, "SFX_GameComplete"},
    {PenpenSounds::SLOWMO_ENTER, "SFX_SlowmoEnter"},
    {PenpenSounds::SLOWMO_EXIT, "SFX_SlowmoExit"},
    {PenpenSounds::SLOWMO_HEARTBEAT, "SFX_SlowmoHeartbeart"},
    {"SFX_BGMountLoop", "SFX_BgWind", PenpenConsts::WORLD_MOUNTAIN},
    {"SFX_BGCaveLoop", "SFX_BgCave", PenpenConsts::WORLD_CAVE},
    {"SFX_BGWaterLoop", "SFX_BgUnderwater", PenpenConsts::WORLD_UNDERWATER},
};

common::SoundManager& manager() { return common::SoundManager::getInstance(); }

}  // namespace

void PenpenSounds::addSFX() {
  for (const Sound& sound : SOUNDS)
    manager().addToSFXLibrary(stage::Library::instance().find(sound.assetClass), sound.key);
}

void PenpenSounds::playWorld(const char* world) {
  for (const Sound& sound : SOUNDS)
    if (std::string_view(sound.world) == world) manager().playSFX(sound.key, BG_UID);
}

void PenpenSounds::pauseAll() {
  for (const char* uid : {JETPACK_UID, BG_UID, SLOWMO_ENTER_UID, SLOWMO_HEARTBEAT_UID, SLOWMO_EXIT_UID})
    manager().pauseSFX(uid);
}

}  // namespace penpen
