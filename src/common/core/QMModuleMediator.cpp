/*
 * Connects a module to the core. The module's events go out as notifications, and the notification
 * whose name the constructor takes tells that the start data has come, on which the module builds
 * its holders. Popup answers that end the module become EXIT_MODULE; other answers go on to
 * QMLobbyMediator.
 */
#include "common/core/QMModuleMediator.h"

#include "common/consts/PopupConsts.h"
#include "common/specialmodel/ErrorVO.h"

namespace common {

QMModuleMediator::QMModuleMediator(std::string mediatorName, const stage::Ref<QMModule>& module,
                                   std::string startupDataReceived)
    : QMLobbyMediator(std::move(mediatorName), module),
      startupDataReceived_(std::move(startupDataReceived)) {}

void QMModuleMediator::onRegister() {
  onLobbyEvent(QMModule::CLEAR_VIEWS_FROM_PARENT_LAUNCHER,
               [this] { sendNotification(QMFacade::CLEAR_VIEWS_FROM_PARENT_LAUNCHER); });
  onLobbyEvent(QMModule::CANCEL_ASSET_LOADING, [this] { onCancelAssetLoading(); });
  QMLobbyMediator::onRegister();
}

std::vector<std::string> QMModuleMediator::listNotificationInterests() const {
  std::vector<std::string> interests = QMLobbyMediator::listNotificationInterests();
  // Known only per instance, so it is added here; unlisted, it would not arrive and a module fed
  // by pipes would not build its holders.
  interests.push_back(startupDataReceived_);
  return interests;
}

void QMModuleMediator::handleNotification(const mvc::Notification& notification) {
  if (notification.name == startupDataReceived_) return onStartupDataReceived(notification.body);
  // There is nothing to log out of without a launcher.
  if (notification.name == QMFacade::SHOW_NO_CONNECTION_POPUP) return lobby()->showNoConnectionPopup(false);
  QMLobbyMediator::handleNotification(notification);
}

// The body is not read; its arrival alone lets the start go on.
void QMModuleMediator::onStartupDataReceived(const stage::Value&) {
  lobby<QMModule>()->startupDataProcessComplete();
}

void QMModuleMediator::onClearCurMediatorData() {
  // Hidden before the base clears, as the keyboard does not end with the current view.
  sendNotification(QMFacade::KEYBOARD_HIDE);
  QMLobbyMediator::onClearCurMediatorData();
}

void QMModuleMediator::onCancelAssetLoading() { sendNotification(QMFacade::CANCEL_ASSET_LOADING); }

void QMModuleMediator::handlePopupOkClick(const std::string& popupText) {
  if (popupText == PopupConsts::JSON_WEB_TOKEN_LOAD_ERROR) return sendNotification(QMFacade::EXIT_MODULE);
  QMLobbyMediator::handlePopupOkClick(popupText);
}

void QMModuleMediator::handlePopupCancelClick(const std::string& popupText) {
  const ErrorVO& error = ErrorVO::getInstance();
  // These texts come from ErrorVO and are asked for again at the click, so they match only if they
  // are still the ones that the popup was shown with.
  if (popupText == error.missingFilePopupMsg() || popupText == error.blockedFilePopupMsg())
    return sendNotification(QMFacade::EXIT_MODULE);
  QMLobbyMediator::handlePopupCancelClick(popupText);
}

}  // namespace common
