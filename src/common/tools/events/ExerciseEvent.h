#pragma once

#include "stage/events/Event.h"

namespace common {

// The names of the events of the spelling exercises and the results screen.
class ExerciseEvent : public stage::Event {
 public:
  static constexpr const char* START_EXERCISE = "ExerciseEvent.StartExercise";
  static constexpr const char* SHOW_RESULTS = "ExerciseEvent.ShowResults";
  static constexpr const char* CONFIGURE_TOOLBAR = "ExerciseEvent.ConfigureToolbar";
  static constexpr const char* UPDATE_TOOLBAR = "ExerciseEvent.updateToolbar";
  static constexpr const char* ENABLE_TOOLBAR = "ExerciseEvent.EnableToolbar";
  static constexpr const char* DISABLE_TOOLBAR = "ExerciseEvent.DisableToolbar";
  static constexpr const char* LAUNCH_EXERCISE = "ExerciseEvent.LaunchExercise";
  static constexpr const char* RESULT_REPEAT_EXERCISE = "ExerciseEvent.ResultRepeatExercise";
  static constexpr const char* RESULT_QUIT_EXERCISE = "ExerciseEvent.ResultQuitExercise";
  static constexpr const char* RESULT_PRIZE_WHEEL = "ExerciseEvent.ResultPrizeWheel";
  static constexpr const char* LOCK_TOOLBAR = "ExerciseEvent.LockToolbar";
  static constexpr const char* UNLOCK_TOOLBAR = "ExerciseEvent.UnlockToolbar";
  static constexpr const char* PLAYLIST_COMPLETE = "ExerciseEvent.PlaylistComplete";
  static constexpr const char* STOP_TIMER = "ExerciseEvent.StopTimer";
  static constexpr const char* ALL_EXERCISE_ASSETS_HAVE_BEEN_RIPPED_AND_CREATED =
      "ExerciseEvent.allExerciseAssetsHaveBeenRippedAndCreated";

  using Event::Event;

  std::unique_ptr<stage::Event> clone() const override {
    return std::make_unique<ExerciseEvent>(type(), bubbles(), cancelable());
  }
};

}  // namespace common
