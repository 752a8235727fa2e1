/*
 * Builds the names of one world's pictures by putting its number into fixed patterns. The number
 * is brought into range first, because it serves both as text in the names and as an index for the
 * foreground's height.
 */
#include "turtleknock/rules/TKSpriteConsts.h"

#include "common/tools/QMLogger.h"

namespace turtleknock {

namespace {

constexpr int CLOUDS = 5;
// One height for each world, read at worldNum - 1, so world 3 gets 396.
constexpr double FOREGROUND_Y[] = {425, 425, 396};

}  // namespace

TKWorldSprites TKWorldSprites::of(int worldNum) {
  if (worldNum < 1 || worldNum > 3) {
    common::QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND),
                            stage::Record{{"sw", worldNum}});
    // This has to come before the names and the index below: a 0 would read FOREGROUND_Y[-1].
    worldNum = 1;
  }
  const std::string number = std::to_string(worldNum);
  // World 2 and "Static" give the class Scenery_World2_Static and the key
  // TurtleKnock.Scenery_World02_Static; only the key has the 0.
  const auto scenery = [&](const std::string& part) {
    return TKSprite{"Scenery_World" + number + "_" + part,
                    "TurtleKnock.Scenery_World0" + number + "_" + part};
  };
  const auto sprite = [&](const std::string& part) {
    return TKSprite{"TK_World0" + number + "_" + part, "TurtleKnock.World_0" + number + "_" + part};
  };
  TKWorldSprites sprites{.staticScenery = scenery("Static"),
                         .middleground = scenery("Middleground"),
                         .foreground = scenery("Foreground"),
                         .foregroundY = FOREGROUND_Y[worldNum - 1],
                         .water = sprite("Water"),
                         .waterOverlay = sprite("WaterOverlay"),
                         .seaweed = sprite("Seaweed"),
                         .clouds = {}};
  // Clouds count from 1 and the 0 is fixed text, so the pattern holds up to 9.
  for (int i = 1; i <= CLOUDS; ++i) sprites.clouds.push_back(sprite("Cloud0" + std::to_string(i)));
  return sprites;
}

}  // namespace turtleknock
