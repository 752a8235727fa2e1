#pragma once

#include "arcade/records/ArcadeUserDataVOShell.h"
#include "common/tools/Singleton.h"

namespace turtleknock {

// What the game keeps of the student: which worlds and levels are open, the stars of each level, and how much
// was knocked about. What is missing in a stored record is added when it is first looked at. Worlds and
// levels count from 1; for one that doesn't exist questions answer no or 0 and nothing changes, with an
// error.
class TurtleKnockUserDataVO : public arcade::ArcadeUserDataVOShell,
                              public common::Singleton<TurtleKnockUserDataVO> {
 public:
  static constexpr const char* KEY = "turtleknock";

  explicit TurtleKnockUserDataVO(Token) {}

  std::string key() const override { return KEY; }
  void decode(const std::string& data) override;

  bool isWorldLocked(int worldNum);
  bool isLevelLocked(int worldNum, int levelNum);
  bool isThereAnotherLevelForThisWorld(int worldNum, int levelNum) const;
  bool isThereAnotherWorldForThisGame(int worldNum) const;
  int retrieveLevelStarRating(int worldNum, int levelNum);

  void incrementTimesLevelStarted(int worldNum, int levelNum);
  void incrementTimesLevelPassed(int worldNum, int levelNum);
  void incrementTimesLevelFailed(int worldNum, int levelNum);
  // They only rise.
  void updateLevelHighScore(int worldNum, int levelNum, double value);
  void updateLevelStarRating(int worldNum, int levelNum, int value);
  void unlockLevel(int worldNum, int levelNum);
  // With its first level, unless it is open already.
  void unlockWorld(int worldNum);

  std::uint32_t totalPoints() const { return number(TOTAL_POINTS); }
  void setTotalPoints(std::uint32_t value) { raise(TOTAL_POINTS, value); }
  void incrementTotalTurtlesOverboard() { increment(TURTLES_OVERBOARD); }
  void incrementTotalPobsOverboard() { increment(POBS_OVERBOARD); }
  void incrementTotalBombsExploded() { increment(BOMBS_EXPLODED); }
  void incrementTotalGlassExploded() { increment(GLASS_EXPLODED); }
  void incrementTotalWoodExploded() { increment(WOOD_EXPLODED); }

 private:
  static constexpr const char* LEVEL_DATA = "levelData";
  static constexpr const char* TOTAL_POINTS = "totalPoints";
  static constexpr const char* TURTLES_OVERBOARD = "turtlesOverboard";
  static constexpr const char* POBS_OVERBOARD = "pobsOverboard";
  static constexpr const char* BOMBS_EXPLODED = "bomTrig";
  static constexpr const char* WOOD_EXPLODED = "woodBreak";
  static constexpr const char* GLASS_EXPLODED = "glassBreak";
  static constexpr const char* WORLD_LOCKED = "worldLocked";
  static constexpr const char* LEVEL_LOCKED = "locked";
  static constexpr const char* STAR_RATING = "starRating";
  static constexpr const char* LEVEL_HIGH_SCORE = "highScore";
  static constexpr const char* LEVEL_TIMES_STARTED = "started";
  static constexpr const char* LEVEL_TIMES_PASSED = "passed";
  static constexpr const char* LEVEL_TIMES_FAILED = "failed";

  void checkForAndRepairMissingObjects();
  bool isWorldComplete(int worldNum);
  // The stored object itself. None, with an error that names the deed, when there is no such world or level.
  stage::Value world(int worldNum, const char* deed);
  stage::Value level(int worldNum, int levelNum, const char* deed);
  void count(const char* name, int worldNum, int levelNum, const char* deed);
};

}  // namespace turtleknock
