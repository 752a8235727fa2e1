#pragma once

#include "arcade/records/ArcadeUserDataVOShell.h"
#include "common/tools/Singleton.h"

namespace penpen {

// What the game keeps of the student: how often he crashed, what he gathered and how far he came.
class PenpenUserDataVO : public arcade::ArcadeUserDataVOShell, public common::Singleton<PenpenUserDataVO> {
 public:
  static constexpr const char* KEY = "penpen";

  // What is only ever counted.
  static constexpr const char* TIMES_CRASHED = "timesCrashed";
  static constexpr const char* RED_FISH_COLLECTED = "redFish";
  static constexpr const char* GOLD_FISH_COLLECTED = "goldFish";
  static constexpr const char* SILVER_FISH_COLLECTED = "silverFish";
  static constexpr const char* SLOWMO_COLLECTED = "slowmo";
  static constexpr const char* FUEL_COLLECTED = "fuel";
  static constexpr const char* FINISHED_NO_SECRET_CODE_COUNT = "finishedNoSecretCode";
  static constexpr const char* FINISHED_WITH_SECRET_CODE_COUNT = "finishedWithSecretCode";

  explicit PenpenUserDataVO(Token) {}

  std::string key() const override { return KEY; }

  std::uint32_t count(const char* counter) const { return number(counter); }
  void increment(const char* counter) { ArcadeUserDataVOShell::increment(counter); }

  // The first level of the highest world that was reached.
  std::uint32_t highestLevel() const { return number(HIGHEST_LEVEL); }
  void setHighestLevel(std::uint32_t levelNum) { raise(HIGHEST_LEVEL, levelNum); }
  // Of the fish of all rounds, lost ones too.
  std::uint32_t totalPoints() const { return number(TOTAL_POINTS); }
  void setTotalPoints(std::uint32_t points) { raise(TOTAL_POINTS, points); }

 private:
  static constexpr const char* HIGHEST_LEVEL = "highestLevel";
  static constexpr const char* TOTAL_POINTS = "totalPoints";
};

}  // namespace penpen
