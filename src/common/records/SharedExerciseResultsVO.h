#pragma once

#include <string>

#include "common/tools/Singleton.h"
#include "common/tools/TimeTool.h"

namespace common {

// What the server said of the last exercise, for the results screen and the prize wheel.
class SharedExerciseResultsVO : public Singleton<SharedExerciseResultsVO> {
 public:
  explicit SharedExerciseResultsVO(Token) {}

  std::string subject;
  // In percent
  double accuracy = -1;
  double totalSeconds = -1;
  double creditsEarned = -1;
  double pointsEarned = -1;
  std::string trophyEarned;
  double numOfHintsUsed = 0;
  // Words per minute
  double wpm = -1;
  bool showPrizeWheel = false;

  std::string timeString() const { return TimeTool::formatTotalSecondsToString(totalSeconds); }

  // Whether the prize wheel is offered stays.
  void clearVO() {
    subject.clear();
    trophyEarned.clear();
    accuracy = totalSeconds = creditsEarned = pointsEarned = wpm = -1;
    numOfHintsUsed = 0;
  }
};

}  // namespace common
