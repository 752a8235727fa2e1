#pragma once

#include <string>
#include <vector>

namespace common {

// What happened on one question of an exercise.
struct ExerciseReportObject {
  std::string correctAnswer;
  std::vector<std::string> wrongAnswersAr;
  int hints = 0;

  void addWrongAnswer(std::string answer) { wrongAnswersAr.push_back(std::move(answer)); }
  int numWrongAnswers() const { return static_cast<int>(wrongAnswersAr.size()); }
  void hintUsed() { ++hints; }
};

}  // namespace common
