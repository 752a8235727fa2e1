/*
 * Ties notifications to calls of the mediator or its view in one table, which serves both to list
 * what the mediator wants to hear and to act on it. On registering, the mediator also listens to
 * its view and passes the view's events on as notifications. clearMediatorData() ends both
 * directions, and view() gives null from then on. A subclass that handles more names has to pass
 * the others on to this class.
 */
#include "common/core/QMMediator.h"

#include <algorithm>

#include "common/consts/PopupConsts.h"
#include "common/core/QMFacade.h"
#include "common/events/AccomplishmentEvent.h"
#include "common/events/EventBody.h"
#include "mvc/Facade.h"

namespace common {

// One row of the table. act receives a view that was already checked for null.
struct QMMediator::Reaction {
  // EVERY goes to each mediator, KEYBOARD to those that do not ignore the keyboard. PERSISTENT and
  // PASSING part the mediators that outlive a change of the view from those that end with it.
  enum Group { EVERY, KEYBOARD, PERSISTENT, PASSING };

  const char* notification;
  void (*act)(QMMediator& mediator, QMView& view, const stage::Value& body);
  Group group = EVERY;
};

// Built on the first call and shared by all mediators, which is why the mediator is a parameter of
// each row and not captured. The virtual calls in the rows still reach the subclass.
const std::vector<QMMediator::Reaction>& QMMediator::reactions() {
  using F = QMFacade;
  using M = QMMediator;
  using V = QMView;
  using Body = const stage::Value;
  static const std::vector<Reaction> all = {
      {F::CLEAR_CUR_MEDIATOR_DATA, [](M& m, V&, Body&) { m.clearMediatorData(); }, Reaction::PASSING},
      {F::CLEAR_PERSISTENT_MEDIATORS, [](M& m, V&, Body&) { m.clearMediatorData(); }, Reaction::PERSISTENT},
      {F::DEACTIVATE_APP, [](M&, V& v, Body&) { v.deactivate(); }},
      {F::REACTIVATE_APP, [](M&, V& v, Body&) { v.reactivate(); }},
      {F::SET_TO_OFFLINE_MODE, [](M& m, V&, Body&) { m.setToOfflineMode(); }},
      {F::SET_TO_ONLINE_MODE, [](M& m, V&, Body&) { m.setToOnlineMode(); }},
      {F::KEYBOARD_OPENED, [](M&, V& v, Body&) { v.lockInputFocus(), v.enableSliding(); },
       Reaction::KEYBOARD},
      {F::KEYBOARD_CLOSED, [](M&, V& v, Body&) { v.unlockInputFocus(), v.onKeyboardClosed(); },
       Reaction::KEYBOARD},
      {F::KEYBOARD_CLOSING, [](M&, V& v, Body&) { v.closingKeyboard(); }, Reaction::KEYBOARD},
      {F::KEYBOARD_RECENTER_TEXT_CONTENT, [](M&, V& v, Body& height) { v.centreOnText(height.toNumber()); },
       Reaction::KEYBOARD},
      {F::KEYBOARD_APPEND_CHARACTER,
       [](M&, V& v, Body& character) { v.appendCharacterToCurInputTextComponent(character.toText()); },
       Reaction::KEYBOARD},
      {F::KEYBOARD_DELETE_LAST_CHARACTER,
       [](M&, V& v, Body&) { v.deleteLastCharacterFromCurInputTextComponent(); }, Reaction::KEYBOARD},
      {F::KEYBOARD_RETURN_PRESSED, [](M&, V& v, Body&) { v.keyboardReturnPressed(); }, Reaction::KEYBOARD},
      {F::POPUP_YES_CLICK, [](M& m, V&, Body& text) { m.handlePopupYesClick(text.text()); }},
      {F::POPUP_NO_CLICK, [](M& m, V&, Body& text) { m.handlePopupNoClick(text.text()); }},
      {F::POPUP_OK_CLICK, [](M& m, V&, Body& text) { m.handlePopupOkClick(text.text()); }},
      {F::POPUP_CANCEL_CLICK, [](M& m, V&, Body& text) { m.handlePopupCancelClick(text.text()); }},
      {F::POPUP_OK_CLICK_LAST_AWARD, [](M& m, V&, Body&) { m.handlePopupOkClickLastAward(); }},
      {F::RECEIVED_USER_DATA, [](M& m, V&, Body& record) { m.handleReceivedUserData(record); }},
  };
  return all;
}

// A mediator with both flags set, for example, takes the EVERY and PERSISTENT rows: it does not
// hear CLEAR_CUR_MEDIATOR_DATA, but does hear CLEAR_PERSISTENT_MEDIATORS.
bool QMMediator::takes(const Reaction& reaction) const {
  switch (reaction.group) {
    case Reaction::KEYBOARD: return !ignoreKeyboardNotifications_;
    case Reaction::PERSISTENT: return isPersistentMediator_;
    case Reaction::PASSING: return !isPersistentMediator_;
    default: return true;
  }
}

QMMediator::QMMediator(std::string mediatorName, const stage::Ref<QMView>& viewComponent,
                       bool ignoreKeyboardNotifications, bool isPersistentMediator)
    : Recorded(std::move(mediatorName), viewComponent),
      ignoreKeyboardNotifications_(ignoreKeyboardNotifications),
      isPersistentMediator_(isPersistentMediator) {}

// Needs a view, which is used here without a check. The listeners are added before
// setupAssetBuilder(), so that an error sent during the setup is already heard.
void QMMediator::onRegister() {
  QMView* screen = view();
  screen->addEventListener(AccomplishmentEvent::ACCOMPLISHMENT_ACHIEVED, this, &QMMediator::onAccomplishment);
  screen->addEventListener(QMView::SHOW_KEYBOARD, this, &QMMediator::onShowKeyboard);
  screen->addEventListener(QMView::HIDE_KEYBOARD, this, &QMMediator::onHideKeyboard);
  screen->addEventListener(QMView::ASSET_BUILDER_ERROR, this, &QMMediator::onAssetBuilderError);
  screen->precacheSoundEffects();
  screen->setupAssetBuilder();
}

void QMMediator::onAccomplishment(const stage::Event& event) {
  sendNotification(QMFacade::SEND_ACCOMPLISHMENT_DATA, EventBody::of(event));
}

void QMMediator::onShowKeyboard(const CustomEvent& event) {
  sendNotification(QMFacade::KEYBOARD_SHOW, event.eventBody());
}

// The text of this popup comes back in handlePopupOkClick, where OK leaves the module.
void QMMediator::onAssetBuilderError() {
  sendNotification(QMFacade::SHOW_ERROR_POPUP, PopupConsts::ASSET_BUILDER_DEFAULT_ERROR);
}

void QMMediator::onHideKeyboard() { sendNotification(QMFacade::KEYBOARD_HIDE); }

// The flags count only here. handleNotification does not ask takes() again, so a subclass that
// lists a left-out name itself would have its row carried out.
std::vector<std::string> QMMediator::listNotificationInterests() const {
  std::vector<std::string> interests = Mediator::listNotificationInterests();
  for (const Reaction& reaction : reactions())
    if (takes(reaction)) interests.push_back(reaction.notification);
  return interests;
}

void QMMediator::handleNotification(const mvc::Notification& notification) {
  // Held by a reference, because a reaction may clear the mediator and so drop the view while it
  // is still in use.
  const stage::Ref<QMView> screen = view();
  const auto reaction = std::find_if(reactions().begin(), reactions().end(), [&](const Reaction& each) {
    return notification.name == each.notification;
  });
  // A mediator without a view does nothing, and a name that is not in the table is passed over.
  if (screen && reaction != reactions().end()) reaction->act(*this, *screen, notification.body);
}

void QMMediator::handlePopupOkClick(const std::string& popupText) {
  // A subclass that overrides this and keeps other texts to itself would lose the way out after an
  // asset builder error.
  if (popupText == PopupConsts::ASSET_BUILDER_DEFAULT_ERROR) sendNotification(QMFacade::EXIT_MODULE);
  if (popupText == PopupConsts::ACCOMPLISHMENT_DATA_SEND_ERROR) handleAccomplishmentDataSendError();
}

// These two rely on the table's caller having found a view; a direct call after clearing would
// meet null.
void QMMediator::setToOfflineMode() { view()->setToOfflineMode(); }
void QMMediator::setToOnlineMode() { view()->setToOnlineMode(); }

void QMMediator::clearMediatorData() {
  // Kept, since the mediator's own reference is dropped before clearViewData(). By then the
  // listeners have ended too, so events that the view sends while it is cleared do not come back
  // here, and a nested call finds no view to clear again.
  const stage::Ref<QMView> screen = view();
  endBonds();
  setViewComponent(nullptr);
  if (screen) screen->clearViewData();
  // Another mediator may have taken the name by now, and removing by name alone would take that
  // one out. This comes last, as the core may hold the last reference to this mediator.
  if (mvc::Facade* core = facade(); core && core->retrieveMediator(mediatorName()) == this)
    core->removeMediator(mediatorName());
}

}  // namespace common
