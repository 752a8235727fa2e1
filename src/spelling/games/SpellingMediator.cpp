/*
 * Stands between the exercise and the rest of the module. Events of the exercise go out as
 * notifications for the toolbar, and the toolbar's notifications come back as calls on the
 * exercise. Registering hands the shared record to the exercise, and clearing empties it. A
 * toolbar that becomes ready after the exercise has begun is told the state it missed.
 */
#include "spelling/games/SpellingMediator.h"

#include "common/records/QMStaticVars.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/events/ExerciseEvent.h"
#include "spelling/module/SpellingModuleFacade.h"

namespace spelling {

using common::ExerciseEvent;
using common::SharedMasterExerciseVO;
using F = SpellingModuleFacade;

SpellingMediator::SpellingMediator(common::QMView* exercise) : QMMediator("OLDExerciseMediator", exercise) {
  relay(ExerciseEvent::ENABLE_TOOLBAR, F::EXERCISE_TOOLBAR_ENABLE);
  relay(ExerciseEvent::DISABLE_TOOLBAR, F::EXERCISE_TOOLBAR_DISABLE);
  relay(ExerciseEvent::UPDATE_TOOLBAR, F::EXERCISE_TOOLBAR_UPDATE);
  relay(ExerciseEvent::START_EXERCISE, F::EXERCISE_TOOLBAR_BEGIN);
  relay(ExerciseEvent::SHOW_RESULTS, F::EXERCISE_TOOLBAR_COMPLETE);
  relay(ExerciseEvent::LOCK_TOOLBAR, F::EXERCISE_TOOLBAR_LOCK);
  relay(ExerciseEvent::UNLOCK_TOOLBAR, F::EXERCISE_TOOLBAR_UNLOCK);
  relay(ExerciseEvent::PLAYLIST_COMPLETE, F::EXERCISE_SOUND_PLAYER_COMPLETE);
  relay(ExerciseEvent::STOP_TIMER, F::EXERCISE_TOOLBAR_STOP_TIMER);
  relay(ExerciseEvent::ALL_EXERCISE_ASSETS_HAVE_BEEN_RIPPED_AND_CREATED,
        F::ALL_EXERCISE_ASSETS_HAVE_BEEN_RIPPED_AND_CREATED);
  // The constructor's parameter hides the method of the same name, hence this-> in these handlers.
  on(F::EXERCISE_TOOLBAR_REPEAT_WORD, [this] { this->exercise()->hearWord(); });
  on(F::EXERCISE_TOOLBAR_HEAR_SENTENCE, [this] { this->exercise()->hearSentence(); });
  on(F::EXERCISE_TOOLBAR_INFO_POPUP, [this] { this->exercise()->showInfoPopup(); });
  on(F::EXERCISE_TOOLBAR_READY, [this] { onToolbarReady(); });
  // The results module is loaded only once the report has been sent; if saving fails, OK on the
  // error popup leaves the module.
  on(F::EXERCISE_SEND_REPORT_SUCCESS, [this] { sendNotification(F::LOAD_EXERCISE_RESULTS_MODULE); });
  onOk(common::PopupConsts::CUSTOM_SPELLING_SAVE_SCORE_ERROR, [this] { sendNotification(F::EXIT_MODULE); });
}

void SpellingMediator::onRegister() {
  // The exercise gets its record before the base class goes on with the registration.
  exercise()->setupMe(SharedMasterExerciseVO::getInstance());
  QMMediator::onRegister();
}

void SpellingMediator::onToolbarReady() {
  // Needed in either case, as it tells the record which buttons there are.
  exercise()->configToolbar();
  // With the instructions shown first, the exercise starts when they are closed, and its own
  // events then tell the toolbar.
  if (common::QMStaticVars::autoShowExerciseInstructions()) return;
  // The exercise began before there was a toolbar to hear of it.
  sendNotification(F::EXERCISE_TOOLBAR_BEGIN);
  // Sent after the begin and only if locked, from the state that the exercise has kept.
  if (exercise()->isToolbarLocked()) sendNotification(F::EXERCISE_TOOLBAR_LOCK);
  sendNotification(F::EXERCISE_TOOLBAR_UPDATE);
}

void SpellingMediator::handleAccomplishmentDataSendError() { sendNotification(F::EXIT_MODULE); }

void SpellingMediator::clearMediatorData() {
  // The record is shared by the whole module, so it is emptied here and not left to go with the
  // exercise.
  SharedMasterExerciseVO::getInstance().clearExeData();
  QMMediator::clearMediatorData();
}

}  // namespace spelling
