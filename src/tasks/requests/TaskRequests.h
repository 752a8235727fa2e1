#pragma once

#include "common/records/requests/APIRequest.h"

namespace tasks {

// The reply is JSON: {data: [{id, name, task_template, last_attempted, computer_only}]}.
class TMTaskRequest : public common::APIRequest {
 public:
  static constexpr const char* TASKS_INCOMPLETE = "incomplete";
  static constexpr const char* TASKS_COMPLETE = "complete";

  // Completed tasks come in pages, counted from 1.
  TMTaskRequest(bool isLoadingCompletedTasks, double userId, int page);
};

// The reply is JSON: {task: {lesson_plan_exercises}}.
class TMExerciseRequest : public common::APIRequest {
 public:
  TMExerciseRequest(const std::string& taskId, double userId);
};

}  // namespace tasks
