#pragma once

namespace tasks {

struct TaskConsts {
  static constexpr int COMPLETE_TASKS_PER_PAGE = 30;
  // Bonus credits of a task for each of its exercises.
  static constexpr int TASK_COMPLETION_CREDIT_MULTIPLIER = 5;

  static constexpr const char* NO_INCOMPLETE_TASKS_MESSAGE =
      "You have either completed all of your tasks, or no tasks have been assigned to you.";
  static constexpr const char* NO_COMPLETED_TASKS_MESSAGE = "You have not completed any tasks yet.";
  static constexpr const char* NO_EXERCISES_MESSAGE = "There are no exercises for this task.";
  // In place of the title of an exercise that the app can't play: on a tablet, and on a computer.
  static constexpr const char* DESKTOP_EXERCISE_MESSAGE = "This exercise can only be played on a computer.";
  static constexpr const char* UNPLAYABLE_EXERCISE_MESSAGE = "This exercise can't be played in this app.";
};

}  // namespace tasks
