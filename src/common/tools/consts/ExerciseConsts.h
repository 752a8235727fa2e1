#pragma once

namespace common {

// Score types: how the student reached the exercise, and so where the app returns to after it.
struct ExerciseConsts {
  static constexpr const char* FREE_LEARNING = "free_learning";
  static constexpr const char* ASSIGNED_TASK = "assigned_task";
  static constexpr const char* LESSON_PLAN = "lesson_plan";
  static constexpr const char* CUSTOM_SPELLING = "custom_spelling";
};

}  // namespace common
