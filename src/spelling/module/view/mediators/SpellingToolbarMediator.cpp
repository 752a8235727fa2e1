/*
 * Links the toolbar view to the exercise through two tables: one turns toolbar events into
 * notifications, the other turns notifications into calls on the toolbar. Registration ends with
 * EXERCISE_TOOLBAR_READY, which SpellingMediator answers by configuring the toolbar and, if need
 * be, starting it. The end of the exercise passes through here on its way to the report.
 */
#include "spelling/module/view/mediators/SpellingToolbarMediator.h"

#include "common/consts/PopupConsts.h"
#include "spelling/module/SpellingModuleFacade.h"

namespace spelling {

using common::PopupConsts;
using F = SpellingModuleFacade;
using T = SpellingToolbarView;

namespace {

struct Relay {
  const char* toolbarEvent;
  const char* notification;
  // The popup text for a query, or null for a notification without a body.
  const char* body;
};

constexpr Relay RELAYS[] = {
    {T::EXIT_EXERCISE, F::SHOW_QUERY_POPUP, PopupConsts::QUIT_EXERCISE_QUERY},
    {T::REPEAT_WORD, F::EXERCISE_TOOLBAR_REPEAT_WORD, nullptr},
    {T::HEAR_SENTENCE, F::EXERCISE_TOOLBAR_HEAR_SENTENCE, nullptr},
    {T::SHOW_INFO_POPUP, F::EXERCISE_TOOLBAR_INFO_POPUP, nullptr},
    {T::SHOW_EXERCISE_TIMEOUT_QUERY, F::SHOW_QUERY_POPUP, PopupConsts::EXERCISE_TIMEOUT_QUERY},
};

}  // namespace

// Pairs a notification with what it does to the toolbar; the functions capture nothing, so plain
// pointers are enough.
struct SpellingToolbarMediator::Reaction {
  const char* notification;
  void (*act)(T& toolbar);
};

// Interests and handling both read this one table, so a row added here is listened for and acted
// on without further changes. It is built on the first call and then kept.
const std::vector<SpellingToolbarMediator::Reaction>& SpellingToolbarMediator::reactions() {
  static const std::vector<Reaction> all = {
      {F::EXERCISE_TOOLBAR_ENABLE, [](T& toolbar) { toolbar.resumeTimer(); }},
      {F::EXERCISE_TOOLBAR_DISABLE, [](T& toolbar) { toolbar.stopTimer(); }},
      {F::EXERCISE_TOOLBAR_UPDATE, [](T& toolbar) { toolbar.updateToolbar(); }},
      {F::EXERCISE_TOOLBAR_BEGIN, [](T& toolbar) { toolbar.unlockMe(), toolbar.startExercise(); }},
      {F::EXERCISE_TOOLBAR_COMPLETE, [](T& toolbar) { toolbar.exerciseCompleted(); }},
      {F::EXERCISE_TOOLBAR_LOCK, [](T& toolbar) { toolbar.lockMe(); }},
      {F::EXERCISE_TOOLBAR_UNLOCK, [](T& toolbar) { toolbar.unlockMe(); }},
      {F::EXERCISE_SOUND_PLAYER_COMPLETE, [](T& toolbar) { toolbar.soundFinished(); }},
      {F::EXERCISE_TOOLBAR_STOP_TIMER, [](T& toolbar) { toolbar.stopTimer(); }},
  };
  return all;
}

SpellingToolbarMediator::SpellingToolbarMediator(SpellingToolbarView* toolbar)
    : QMMediator("MasterExerciseToolbarMediator", toolbar, true) {}

void SpellingToolbarMediator::onRegister() {
  QMMediator::onRegister();
  for (const Relay& relay : RELAYS) {
    // A null pointer becomes an empty value here, so that no body is made from a null text.
    const stage::Value body = relay.body ? stage::Value(relay.body) : stage::Value();
    toolbar()->addEventListener(relay.toolbarEvent,
                                {this, [this, relay, body] { sendNotification(relay.notification, body); }});
  }
  // The toolbar is set up before it is announced, because the answer to EXERCISE_TOOLBAR_READY
  // already calls it.
  toolbar()->setupMe();
  sendNotification(F::EXERCISE_TOOLBAR_READY);
}

std::vector<std::string> SpellingToolbarMediator::listNotificationInterests() const {
  std::vector<std::string> interests = QMMediator::listNotificationInterests();
  for (const Reaction& reaction : reactions()) interests.push_back(reaction.notification);
  return interests;
}

void SpellingToolbarMediator::handleNotification(const mvc::Notification& notification) {
  // The reference keeps the toolbar alive while a reaction runs. If there is no toolbar the
  // reactions are skipped, but the end of the exercise is still reported.
  const stage::Ref<T> shown = toolbar();
  for (const Reaction& reaction : reactions())
    if (shown && notification.name == reaction.notification) reaction.act(*shown);
  // The toolbar has finished by now, as its reaction ran in the loop above. This case stops here,
  // while the others go on to the base class.
  if (notification.name == F::EXERCISE_TOOLBAR_COMPLETE) return sendNotification(F::EXERCISE_SEND_REPORT);
  QMMediator::handleNotification(notification);
}

// Yes to the timeout question means that the player goes on, so the timer runs again; No leaves
// the module.
void SpellingToolbarMediator::handlePopupYesClick(const std::string& popupText) {
  if (popupText == PopupConsts::EXERCISE_TIMEOUT_QUERY) toolbar()->resumeTimer();
}

void SpellingToolbarMediator::handlePopupNoClick(const std::string& popupText) {
  if (popupText == PopupConsts::EXERCISE_TIMEOUT_QUERY) sendNotification(F::EXIT_MODULE);
}

}  // namespace spelling
