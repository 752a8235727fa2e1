#pragma once

#include <string>

#include "stage/values/Value.h"

namespace launcher {

// What a module must know to start the exercise. Which of the ids it has depends on the subject.
struct ExerciseLaunchInfoObject {
  explicit ExerciseLaunchInfoObject(const stage::Value& exerciseRow);

  // As in common::SubjectConsts
  std::string subject;
  std::string exerciseKey;
  int spellingGameId = 0;
  int spellingListId = 0;
  std::string compreResourceId;
};

}  // namespace launcher
