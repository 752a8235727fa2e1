#include "common/frame/QMMediator.h"

#include "common/tools/consts/PopupConsts.h"
#include "common/tools/events/AccomplishmentEvent.h"
#include "common/tools/events/EventBody.h"
#include "mvc/Facade.h"

namespace common {

using N = QMNotifications;

QMMediator::QMMediator(std::string mediatorName, const stage::Ref<QMView>& viewComponent,
                       bool ignoreKeyboardNotifications, bool isPersistentMediator)
    : Recorded(std::move(mediatorName), viewComponent) {
  on(isPersistentMediator ? N::CLEAR_PERSISTENT_MEDIATORS : N::CLEAR_CUR_MEDIATOR_DATA,
     [this] { clearMediatorData(); });
  on(N::DEACTIVATE_APP, [this] { view()->deactivate(); });
  on(N::REACTIVATE_APP, [this] { view()->reactivate(); });
  on(N::SET_TO_OFFLINE_MODE, [this] { setToOfflineMode(); });
  on(N::SET_TO_ONLINE_MODE, [this] { setToOnlineMode(); });
  on(N::RECEIVED_USER_DATA, [this](const stage::Value& record) { handleReceivedUserData(record); });
  passOnPopupAnswers();
  if (!ignoreKeyboardNotifications) passOnKeyboardReports();

  relay(QMView::SHOW_KEYBOARD, N::KEYBOARD_SHOW);
  relay(QMView::HIDE_KEYBOARD, N::KEYBOARD_HIDE);
  relay(QMView::ASSET_BUILDER_ERROR, N::SHOW_ERROR_POPUP, PopupConsts::ASSET_BUILDER_DEFAULT_ERROR);
  viewComponent->addEventListener(AccomplishmentEvent::ACCOMPLISHMENT_ACHIEVED, this,
                                  &QMMediator::onAccomplishment);
}

void QMMediator::passOnPopupAnswers() {
  on(N::POPUP_YES_CLICK, [this](const stage::Value& text) { handlePopupYesClick(text.text()); });
  on(N::POPUP_NO_CLICK, [this](const stage::Value& text) { handlePopupNoClick(text.text()); });
  on(N::POPUP_OK_CLICK, [this](const stage::Value& text) { handlePopupOkClick(text.text()); });
  on(N::POPUP_CANCEL_CLICK, [this](const stage::Value& text) { handlePopupCancelClick(text.text()); });
  on(N::POPUP_OK_CLICK_LAST_AWARD, [this] { handlePopupOkClickLastAward(); });
  onOk(PopupConsts::ASSET_BUILDER_DEFAULT_ERROR, [this] { sendNotification(N::EXIT_MODULE); });
  onOk(PopupConsts::ACCOMPLISHMENT_DATA_SEND_ERROR, [this] { handleAccomplishmentDataSendError(); });
}

void QMMediator::passOnKeyboardReports() {
  on(N::KEYBOARD_OPENED, [this] {
    view()->lockInputFocus();
    view()->enableSliding();
  });
  on(N::KEYBOARD_CLOSED, [this] {
    view()->unlockInputFocus();
    view()->onKeyboardClosed();
  });
  on(N::KEYBOARD_CLOSING, [this] { view()->closingKeyboard(); });
  on(N::KEYBOARD_RECENTER_TEXT_CONTENT,
     [this](const stage::Value& height) { view()->centreOnText(height.toNumber()); });
  on(N::KEYBOARD_APPEND_CHARACTER, [this](const stage::Value& character) {
    if (view()->hearsKeys()) view()->appendCharacterToCurInputTextComponent(character.toText());
  });
  on(N::KEYBOARD_DELETE_LAST_CHARACTER, [this] {
    if (view()->hearsKeys()) view()->deleteLastCharacterFromCurInputTextComponent();
  });
  on(N::KEYBOARD_RETURN_PRESSED, [this] {
    if (view()->hearsKeys()) view()->keyboardReturnPressed();
  });
}

void QMMediator::relay(std::string_view viewEvent, std::string_view notification, const stage::Value& body) {
  view()->addEventListener(
      viewEvent, this, [this, notification = std::string(notification), body](const stage::Event& event) {
        sendNotification(notification, body.isNone() ? CustomEvent::bodyOf(event) : body);
      });
}

void QMMediator::onRegister() {
  view()->precacheSoundEffects();
  view()->setupAssetBuilder();
}

void QMMediator::onAccomplishment(const stage::Event& event) {
  sendNotification(N::SEND_ACCOMPLISHMENT_DATA, EventBody::of(event));
}

void QMMediator::setToOfflineMode() { view()->setToOfflineMode(); }
void QMMediator::setToOnlineMode() { view()->setToOnlineMode(); }

void QMMediator::clearMediatorData() {
  const stage::Ref<QMView> screen = view();
  endBonds();
  setViewComponent(nullptr);
  if (screen) screen->clearViewData();
  if (mvc::Facade* core = facade(); core && core->retrieveMediator(mediatorName()) == this)
    core->removeMediator(mediatorName());
}

}  // namespace common
