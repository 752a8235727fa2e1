#pragma once

#include <string>
#include <vector>

#include "common/tools/consts/SubjectConsts.h"
#include "stage/events/Object.h"

namespace tasks {

// An exercise of a task, with the student's scores.
class TMExerciseObject : public stage::Object {
 public:
  struct Score {
    // In percent
    double score;
    std::string createdAt;
  };

  bool isComplete() const { return !scoreObjsAr.empty(); }
  int numTimesPlayed() const { return static_cast<int>(scoreObjsAr.size()); }
  // 0 before the first one.
  double latestScore() const { return isComplete() ? scoreObjsAr.front().score : 0; }
  bool isPlayableOnThisDevice() const {
    return common::SubjectConsts::isSpelling(subject) || common::SubjectConsts::isOnQuestionServer(subject);
  }

  std::string exercise_key;
  std::string exercise_id;
  // The list of words, or the resource of the question server.
  std::string exe_id;
  // As the app names it; empty when it doesn't know the server's name.
  std::string subject;
  std::string title;
  std::string game_id;
  // Where it stands in the learning menu, from the top, with commas.
  std::string location;
  std::string task_id;
  std::string lesson_plan_exercise_id;
  // The newest first.
  std::vector<Score> scoreObjsAr;
};

}  // namespace tasks
