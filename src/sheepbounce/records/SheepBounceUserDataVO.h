#pragma once

#include "arcade/records/ArcadeUserDataVOShell.h"
#include "common/tools/Singleton.h"

namespace sheepbounce {

// What the sheep game keeps of the student.
class SheepBounceUserDataVO : public arcade::ArcadeUserDataVOShell,
                              public common::Singleton<SheepBounceUserDataVO> {
 public:
  static constexpr const char* KEY = "sheepbounce";
  static constexpr const char* OVERTIME_COMPLETED = "overtimeCompleted";

  explicit SheepBounceUserDataVO(Token) {}

  std::string key() const override { return KEY; }

  // Games in which a character was still in the air when the overtime was over.
  std::uint32_t overtimeCompleted() const { return number(OVERTIME_COMPLETED); }
  void setOvertimeCompleted(std::uint32_t value) { raise(OVERTIME_COMPLETED, value); }
  void incrementOvertimeCompleted() { increment(OVERTIME_COMPLETED); }
};

}  // namespace sheepbounce
