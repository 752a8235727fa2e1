/*
 * Links the toolbar to the rest of the module: events of the view go out as notifications, and
 * notifications about the exercise call methods of the view. The constructor sets up these links,
 * and onRegister then builds the view and reports it ready.
 */
#include "spelling/toolbars/SpellingToolbarMediator.h"

#include "common/tools/consts/PopupConsts.h"
#include "spelling/module/SpellingModuleFacade.h"

namespace spelling {

using common::PopupConsts;
using F = SpellingModuleFacade;
using T = SpellingToolbarView;

SpellingToolbarMediator::SpellingToolbarMediator(SpellingToolbarView* toolbar)
    : QMMediator("MasterExerciseToolbarMediator", toolbar, true) {
  // Not a plain relay, since the answer depends on whether the exercise is completed.
  toolbar->addEventListener(T::EXIT_EXERCISE, this, &SpellingToolbarMediator::leave);
  relay(T::REPEAT_WORD, F::EXERCISE_TOOLBAR_REPEAT_WORD);
  relay(T::HEAR_SENTENCE, F::EXERCISE_TOOLBAR_HEAR_SENTENCE);
  relay(T::SHOW_INFO_POPUP, F::EXERCISE_TOOLBAR_INFO_POPUP);
  relay(T::SHOW_EXERCISE_TIMEOUT_QUERY, F::SHOW_QUERY_POPUP, PopupConsts::EXERCISE_TIMEOUT_QUERY);

  on(F::EXERCISE_TOOLBAR_ENABLE, [this] { bar()->resumeTimer(); });
  on(F::EXERCISE_TOOLBAR_DISABLE, [this] { bar()->stopTimer(); });
  on(F::EXERCISE_TOOLBAR_UPDATE, [this] { bar()->updateToolbar(); });
  on(F::EXERCISE_TOOLBAR_BEGIN, [this] {
    bar()->unlockMe();
    bar()->startExercise();
  });
  on(F::EXERCISE_TOOLBAR_COMPLETE, [this] {
    bar()->exerciseCompleted();
    // Here and not from the exercise, for the report tells the time, which only the toolbar knows.
    sendNotification(F::EXERCISE_SEND_REPORT);
  });
  on(F::EXERCISE_TOOLBAR_LOCK, [this] { bar()->lockMe(); });
  on(F::EXERCISE_TOOLBAR_UNLOCK, [this] { bar()->unlockMe(); });
  on(F::EXERCISE_SOUND_PLAYER_COMPLETE, [this] { bar()->soundFinished(); });
  on(F::EXERCISE_TOOLBAR_STOP_TIMER, [this] { bar()->stopTimer(); });
  // The clock stands still while this query is open, so yes has to start it again.
  onYes(PopupConsts::EXERCISE_TIMEOUT_QUERY, [this] { bar()->resumeTimer(); });
  onNo(PopupConsts::EXERCISE_TIMEOUT_QUERY, [this] { sendNotification(F::EXIT_MODULE); });
}

void SpellingToolbarMediator::onRegister() {
  QMMediator::onRegister();
  // The view must be built before it is reported ready, because the handlers above reach for
  // widgets that setupMe makes.
  bar()->setupMe();
  sendNotification(F::EXERCISE_TOOLBAR_READY);
}

// Once the result is on its way, it is saved whether the student waits for it or not.
void SpellingToolbarMediator::leave() {
  if (bar()->isCompleted()) return sendNotification(F::EXIT_MODULE);
  sendNotification(F::SHOW_QUERY_POPUP, PopupConsts::QUIT_EXERCISE_QUERY);
}

}  // namespace spelling
