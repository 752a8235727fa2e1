/*
 * Stands between the exercise view and the rest of the module. Events of the view go out as
 * notifications, mostly for the toolbar, while the toolbar's buttons come back as calls on the
 * view. The end runs in a circle: SHOW_RESULTS becomes EXERCISE_TOOLBAR_COMPLETE, the toolbar's
 * mediator asks for the report, and its success returns here to load the results module.
 */
#include "spelling/module/view/mediators/SpellingMediator.h"

#include "common/consts/PopupConsts.h"
#include "common/events/ExerciseEvent.h"
#include "common/specialmodel/QMStaticVars.h"
#include "common/specialmodel/SharedMasterExerciseVO.h"
#include "spelling/module/SpellingModuleFacade.h"

namespace spelling {

using common::ExerciseEvent;
using common::SharedMasterExerciseVO;
using F = SpellingModuleFacade;

namespace {

struct Relay {
  const char* exerciseEvent;
  const char* notification;
};

// Relayed events lose whatever they carry: the notification is sent by name alone. A new event of
// the view needs just a row here.
constexpr Relay RELAYS[] = {
    {ExerciseEvent::ENABLE_TOOLBAR, F::EXERCISE_TOOLBAR_ENABLE},
    {ExerciseEvent::DISABLE_TOOLBAR, F::EXERCISE_TOOLBAR_DISABLE},
    {ExerciseEvent::UPDATE_TOOLBAR, F::EXERCISE_TOOLBAR_UPDATE},
    {ExerciseEvent::START_EXERCISE, F::EXERCISE_TOOLBAR_BEGIN},
    {ExerciseEvent::SHOW_RESULTS, F::EXERCISE_TOOLBAR_COMPLETE},
    {ExerciseEvent::LOCK_TOOLBAR, F::EXERCISE_TOOLBAR_LOCK},
    {ExerciseEvent::UNLOCK_TOOLBAR, F::EXERCISE_TOOLBAR_UNLOCK},
    {ExerciseEvent::PLAYLIST_COMPLETE, F::EXERCISE_SOUND_PLAYER_COMPLETE},
    {ExerciseEvent::STOP_TIMER, F::EXERCISE_TOOLBAR_STOP_TIMER},
    {ExerciseEvent::ALL_EXERCISE_ASSETS_HAVE_BEEN_RIPPED_AND_CREATED,
     F::ALL_EXERCISE_ASSETS_HAVE_BEEN_RIPPED_AND_CREATED},
};

}  // namespace

SpellingMediator::SpellingMediator(common::QMView* exercise) : QMMediator("OLDExerciseMediator", exercise) {}

// The listeners are added before setupMe(), so that events the exercise sends while it is being
// set up are relayed too.
void SpellingMediator::onRegister() {
  for (const Relay& relay : RELAYS)
    exercise()->addEventListener(relay.exerciseEvent,
                                 {this, [this, relay] { sendNotification(relay.notification); }});
  exercise()->setupMe(SharedMasterExerciseVO::getInstance());
  QMMediator::onRegister();
}

// The names added here must match those tested in handleNotification(), as a notification that is
// not listed does not arrive.
std::vector<std::string> SpellingMediator::listNotificationInterests() const {
  std::vector<std::string> interests = QMMediator::listNotificationInterests();
  interests.insert(interests.end(), {F::EXERCISE_TOOLBAR_REPEAT_WORD, F::EXERCISE_TOOLBAR_HEAR_SENTENCE,
                                     F::EXERCISE_TOOLBAR_INFO_POPUP, F::EXERCISE_TOOLBAR_READY,
                                     F::EXERCISE_SEND_REPORT_SUCCESS});
  return interests;
}

void SpellingMediator::handleNotification(const mvc::Notification& notification) {
  const std::string& name = notification.name;
  if (name == F::EXERCISE_TOOLBAR_REPEAT_WORD) return exercise()->hearWord();
  if (name == F::EXERCISE_TOOLBAR_HEAR_SENTENCE) return exercise()->hearSentence();
  if (name == F::EXERCISE_TOOLBAR_INFO_POPUP) return exercise()->showInfoPopup();
  if (name == F::EXERCISE_TOOLBAR_READY) return onToolbarReady();
  if (name == F::EXERCISE_SEND_REPORT_SUCCESS) return sendNotification(F::LOAD_EXERCISE_RESULTS_MODULE);
  QMMediator::handleNotification(notification);
}

// The toolbar's mediator announces itself after its own setup, so the toolbar can be configured
// from here.
void SpellingMediator::onToolbarReady() {
  exercise()->configToolbar();
  // With automatic instructions, the start is left to the exercise's own START_EXERCISE event,
  // which is relayed as EXERCISE_TOOLBAR_BEGIN.
  if (common::QMStaticVars::autoShowExerciseInstructions()) return;
  // The exercise began before there was a toolbar to hear of it.
  sendNotification(F::EXERCISE_TOOLBAR_BEGIN);
  sendNotification(F::EXERCISE_TOOLBAR_UPDATE);
}

// A custom score that could not be saved ends the exercise once the popup is confirmed; other
// popups are left to the base class.
void SpellingMediator::handlePopupOkClick(const std::string& popupText) {
  if (popupText == common::PopupConsts::CUSTOM_SPELLING_SAVE_SCORE_ERROR)
    return sendNotification(F::EXIT_MODULE);
  QMMediator::handlePopupOkClick(popupText);
}

void SpellingMediator::handleAccomplishmentDataSendError() { sendNotification(F::EXIT_MODULE); }

// The record is shared through a single instance, so this exercise's data is cleared from it along
// with the mediator.
void SpellingMediator::clearMediatorData() {
  SharedMasterExerciseVO::getInstance().clearExeData();
  QMMediator::clearMediatorData();
}

}  // namespace spelling
