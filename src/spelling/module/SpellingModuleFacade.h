/*
 * Names the notifications through which the module's mediators and commands work together without
 * holding each other. Handlers compare these texts by value, so two constants with the same text
 * would set off each other's reactions. The exercise and the toolbar meet only here: each one's
 * mediator turns the events of its view into these names and listens for those of the other.
 */
#pragma once

#include "common/frame/QMModuleFacade.h"

namespace spelling {

// The core of the spelling module. None of its notifications has a body but CUSTOM_SPELLING_SAVE_SCORE.
class SpellingModuleFacade : public common::QMModuleFacade {
 public:
  static constexpr const char* KEY = "SpellingModuleFacade.SpellingModule";

  static constexpr const char* STARTUP = "SpellingModuleFacade.startup";
  static constexpr const char* STARTUP_DATA_RECEIVED = "SpellingModuleFacade.startupDataReceived";
  // Runs SpellingController, which is registered for it in initializeController().
  static constexpr const char* LOAD_EXERCISE_ASSETS = "SpellingModuleFacade.loadExerciseAssets";
  // Makes the module mediator call onExercisePicturesReady(), which the toolbar waits for.
  static constexpr const char* ALL_EXERCISE_ASSETS_HAVE_BEEN_RIPPED_AND_CREATED =
      "SpellingModuleFacade.allExerciseAssetsHaveBeenRippedAndCreated";

  // From the toolbar to the exercise
  static constexpr const char* EXERCISE_TOOLBAR_READY = "SpellingModuleFacade.exerciseToolbarReady";
  static constexpr const char* EXERCISE_TOOLBAR_INFO_POPUP = "SpellingModuleFacade.exerciseToolbarInfoPopup";
  static constexpr const char* EXERCISE_TOOLBAR_REPEAT_WORD =
      "SpellingModuleFacade.exerciseToolbarRepeatWord";
  static constexpr const char* EXERCISE_TOOLBAR_HEAR_SENTENCE =
      "SpellingModuleFacade.exerciseToolbarHearSentence";

  // From the exercise to the toolbar
  static constexpr const char* EXERCISE_TOOLBAR_ENABLE = "SpellingModuleFacade.exerciseToolbarEnable";
  // Stops the timer only; locking the toolbar takes EXERCISE_TOOLBAR_LOCK.
  static constexpr const char* EXERCISE_TOOLBAR_DISABLE = "SpellingModuleFacade.exerciseToolbarDisable";
  static constexpr const char* EXERCISE_TOOLBAR_UPDATE = "SpellingModuleFacade.exerciseToolbarUpdate";
  // Unlocks the toolbar before it starts, so no separate unlock is needed.
  static constexpr const char* EXERCISE_TOOLBAR_BEGIN = "SpellingModuleFacade.exerciseToolbarBegin";
  // Besides ending the toolbar's work, this makes its mediator send EXERCISE_SEND_REPORT.
  static constexpr const char* EXERCISE_TOOLBAR_COMPLETE = "SpellingModuleFacade.exerciseToolbarComplete";
  static constexpr const char* EXERCISE_TOOLBAR_LOCK = "SpellingModuleFacade.exerciseToolbarLock";
  static constexpr const char* EXERCISE_TOOLBAR_UNLOCK = "SpellingModuleFacade.exerciseToolbarUnlock";
  static constexpr const char* EXERCISE_TOOLBAR_STOP_TIMER = "SpellingModuleFacade.exerciseToolbarStopTimer";
  static constexpr const char* EXERCISE_SOUND_PLAYER_COMPLETE =
      "SpellingModuleFacade.exerciseSoundPlayerComplete";

  // Runs SpellingReportController; the results module is asked for once the success of the report
  // is announced.
  static constexpr const char* EXERCISE_SEND_REPORT = "SpellingModuleFacade.exerciseSendReport";
  // {correct, outOf, csListId, gameId}
  static constexpr const char* CUSTOM_SPELLING_SAVE_SCORE = "SpellingModuleFacade.customSpellingSaveScore";

  // What is asked of the launcher
  static constexpr const char* LOAD_EXERCISE_RESULTS_MODULE =
      "SpellingModuleFacade.loadExerciseResultsModule";
  static constexpr const char* HIDE_TOOLBAR_MAIN = "SpellingModuleFacade.hideToolbarMain";

  using QMModuleFacade::QMModuleFacade;

 protected:
  void initializeController() override;
};

}  // namespace spelling
