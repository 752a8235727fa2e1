/*
 * Fills three layers with the art of one world and scrolls two of them. A new world empties the
 * layers, drops the old world's ripped art and rips its own from the rows of a table. After that,
 * update moves the bands by the total distance flown, and reset takes them back for another round
 * in the same world.
 */
#include "penpen/game/PenpenBackgroundManager.h"

#include "penpen/flight/PenpenGameRules.h"
#include "penpen/game/PenpenConsts.h"
#include "stage/library/Library.h"

namespace penpen {

using K = PenpenConsts;

namespace {

constexpr const char* WORLD_SPECIFIC_RIPPER_KEY = "Penpen.WorldSpecificRipperKey";

enum class Depth { STATIC_BACKGROUND, MIDDLEGROUND, FOREGROUND };

struct Scenery {
  std::string_view world;
  const char* artClass;
  Depth depth;
  double y = 0;
};

// A world may have several rows at one depth: the cave has two foreground bands, one at -9 and one
// at 557. The static rows leave y out, since setupNewWorld doesn't read it for them.
constexpr Scenery SCENERY[] = {
    {K::WORLD_MOUNTAIN, "Scenery_Mountain_Static", Depth::STATIC_BACKGROUND},
    {K::WORLD_MOUNTAIN, "Scenery_Mountain_Middleground", Depth::MIDDLEGROUND, 290},
    {K::WORLD_MOUNTAIN, "Scenery_Mountain_Foreground", Depth::FOREGROUND, 430},
    {K::WORLD_UNDERWATER, "Scenery_Underwater_Static", Depth::STATIC_BACKGROUND},
    {K::WORLD_UNDERWATER, "Scenery_Underwater_Middleground", Depth::MIDDLEGROUND, 100},
    {K::WORLD_UNDERWATER, "Scenery_Underwater_Foreground", Depth::FOREGROUND, 562},
    {K::WORLD_CAVE, "Scenery_Cave_Static", Depth::STATIC_BACKGROUND},
    {K::WORLD_CAVE, "Scenery_Cave_Middleground", Depth::MIDDLEGROUND, 500},
    {K::WORLD_CAVE, "Scenery_Cave_Foreground_Top", Depth::FOREGROUND, -9},
    {K::WORLD_CAVE, "Scenery_Cave_Foreground_Bottom", Depth::FOREGROUND, 557},
};

}  // namespace

PenpenBackgroundManager::PenpenBackgroundManager(arcade::QMGameManager& gameManager) {
  gameManager.obtainLayer(staticBackgroundLayer_, 0);
  gameManager.obtainLayer(middlegroundLayer_, PenpenGameRules::MIDDLEGROUND_X_RATIO);
  gameManager.obtainLayer(foregroundLayer_, PenpenGameRules::FOREGROUND_X_RATIO);
}

void PenpenBackgroundManager::setupNewWorld(std::string_view world) {
  staticBackgroundLayer_->markAllEntitiesForDeletion();
  middlegroundLayer_->markAllEntitiesForDeletion();
  foregroundLayer_->markAllEntitiesForDeletion();
  arcade::QMGameRipper& ripper = *arcade::QMGameManager::gameRipper();
  // All scenery is ripped under this one key, so the art of the world before goes in a single
  // call. It has to come before the loop, which rips the new art under the same key.
  ripper.destroyRipper(WORLD_SPECIFIC_RIPPER_KEY);
  for (const Scenery& scenery : SCENERY) {
    if (scenery.world != world) continue;
    const std::string spriteKey = std::string("Penpen.") + scenery.artClass;
    ripper.rip(stage::Library::instance().find(scenery.artClass), spriteKey, WORLD_SPECIFIC_RIPPER_KEY);
    if (scenery.depth == Depth::STATIC_BACKGROUND)
      arcade::QMGameManager::addToLayer(*staticBackgroundLayer_, spriteKey);
    else
      (scenery.depth == Depth::MIDDLEGROUND ? middlegroundLayer_ : foregroundLayer_)
          ->addSprite(spriteKey, scenery.y);
  }
}

// The static layer has no part in reset or update, because it doesn't scroll.
void PenpenBackgroundManager::reset() {
  middlegroundLayer_->reset();
  foregroundLayer_->reset();
}

void PenpenBackgroundManager::update(double killX) {
  middlegroundLayer_->update(killX);
  foregroundLayer_->update(killX);
}

}  // namespace penpen
