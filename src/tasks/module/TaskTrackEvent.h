#pragma once

#include "common/tools/objects/QMTrackEvent.h"

namespace tasks {

// What is counted of the task menu.
class TaskTrackEvent : public common::QMTrackEvent {
 public:
  static constexpr const char* CATEGORY = "Tasks";

  static constexpr const char* ACTION_LOADED_TASKS_MODULE = "Loaded Tasks Module";
  static constexpr const char* ACTION_LOAD_INCOMPLETE_TASKS = "Load Incomplete Tasks";
  static constexpr const char* ACTION_LOAD_COMPLETED_TASKS = "Load Completed Tasks";
  static constexpr const char* ACTION_FIRST_PLAY = "First Play of Exercise";
  static constexpr const char* ACTION_REPEAT_PLAY = "Repeat Play of Exercise";
  static constexpr const char* ACTION_WRONG_DEVICE = "Clicked Exercise on wrong device";

  // Of the states that a time-out ends
  static constexpr const char* LABEL_IDLE = "Idle";
  static constexpr const char* LABEL_LOAD_INCOMPLETE_TASKS = "Load Incomplete Tasks";
  static constexpr const char* LABEL_LOAD_COMPLETED_TASKS = "Load Completed Tasks";
  static constexpr const char* LABEL_LOAD_EXERCISE_DATA = "Load Exercise Data";
  static constexpr const char* LABEL_LAUNCH_EXERCISE = "Launch Exercise";

  explicit TaskTrackEvent(std::string action, std::string label = {}, double value = std::nan(""),
                          stage::Value extraParams = {})
      : QMTrackEvent(CATEGORY, std::move(action), std::move(label), value, std::move(extraParams)) {}
};

}  // namespace tasks
