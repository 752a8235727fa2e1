/*
 * Names the notifications by which the parts of the exercise module speak to one another, and the
 * key of its core. Senders and listeners meet only through these texts, so each must stay
 * different from the others.
 */
#pragma once

#include "common/frame/QMModuleFacade.h"

namespace comprehension {

// The core of the exercises of questions: reading, grammar and writing.
class CompreModuleFacade : public common::QMModuleFacade {
 public:
  // CompreModule starts its core under this key.
  static constexpr const char* KEY = "CompreModuleFacade.CompreModule";

  static constexpr const char* STARTUP = "CompreModuleFacade.startup";
  // Given to both mediators: the junction mediator takes it together with the pipe message for the
  // start data, and the module's mediator passes it to its base class.
  static constexpr const char* STARTUP_DATA_RECEIVED = "CompreModuleFacade.startupDataReceived";
  // A part from 0 to 1.
  static constexpr const char* COMPRE_LOAD_EXERCISE_PROGRESS =
      "CompreModuleFacade.compreLoadExerciseProgress";
  static constexpr const char* HIDE_EXERCISE_PROGRESS_POPUP = "CompreModuleFacade.hideExerciseProgressPopup";
  // The marking popup opened by this stays until the matching hide notification, or until the
  // module clears its holders.
  static constexpr const char* SHOW_MARKING_QUESTION_SPINNER =
      "CompreModuleFacade.showMarkingQuestionSpinner";
  static constexpr const char* HIDE_MARKING_QUESTION_SPINNER =
      "CompreModuleFacade.hideMarkingQuestionSpinner";

  // What the question server has done
  static constexpr const char* COMPRE_EXERCISE_RECORD_PROXY_COMPLETE =
      "CompreModuleFacade.EXERCISE_RECORD_PROXY_COMPLETE";
  static constexpr const char* QUESTION_DATA_LOADER_PROXY_COMPLETE =
      "CompreModuleFacade.questionDataLoaderProxyComplete";
  static constexpr const char* QUESTION_MARK_COMPLETE = "CompreModuleFacade.questionMarkComplete";

  // What is asked of the launcher
  static constexpr const char* HIDE_TOOLBAR_MAIN = "CompreModuleFacade.hideToolbarMain";
  static constexpr const char* LOAD_EXERCISE_RESULTS_MODULE = "CompreModuleFacade.loadExerciseResultsModule";

  using QMModuleFacade::QMModuleFacade;

 protected:
  void initializeController() override;
};

}  // namespace comprehension
