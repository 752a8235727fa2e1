/*
 * Connects a launcher to the core: the launcher's events go out as notifications or run a method
 * here, and four notifications come back as calls of the launcher. Other notifications and popup
 * answers go on to QMLobbyMediator. Quitting takes two steps: SHOW_EXIT_APP_QUERY brings up the
 * query, and exitApp() runs when a yes comes back with that query's text.
 */
#include "common/core/QMLauncherMediator.h"

#include "common/consts/PopupConsts.h"
#include "common/launcher/keyboard/KeyboardMediator.h"
#include "common/launcher/keyboard/KeyboardView.h"
#include "common/specialmodel/ErrorVO.h"
#include "common/tools/QMLogger.h"

namespace common {

using F = QMFacade;

QMLauncherMediator::QMLauncherMediator(std::string mediatorName, const stage::Ref<QMLauncher>& launcher)
    : QMLobbyMediator(std::move(mediatorName), launcher) {}

void QMLauncherMediator::onRegister() {
  onLobbyEvent(QMLauncher::URL_MONITOR_INITIAL_SETUP_COMPLETE,
               [this] { onUrlMonitorInitialSetupComplete(); });
  onLobbyEvent(QMLauncher::URL_MONITOR_TIMEOUT, [this] { onUrlMonitorTimeout(); });
  // The keyboard view is fetched when the event comes, so the launcher must have made it before it
  // sends the event.
  onLobbyEvent(QMLauncher::REGISTER_KEYBOARD_MEDIATOR,
               [this] { replaceMediator(makeKeyboardMediator(lobby<QMLauncher>()->keyboardView())); });
  onLobbyEvent(QMLauncher::DEACTIVATE_APP, [this] { sendNotification(F::DEACTIVATE_APP); });
  onLobbyEvent(QMLauncher::REACTIVATE_APP, [this] { sendNotification(F::REACTIVATE_APP); });
  onLobbyEvent(QMLauncher::SHOW_EXIT_APP_QUERY,
               [this] { sendNotification(F::SHOW_QUERY_POPUP, PopupConsts::QUIT_APP_QUERY); });
  onLobbyEvent(QMLauncher::CLEAR_CUR_MODULE_DATA, [this] { sendNotification(F::CLEAR_CUR_MODULE_DATA); });
  onLobbyEvent(QMLauncher::MODULE_LOADED, [this] { onModuleAdded(); });
  QMLobbyMediator::onRegister();
}

std::vector<std::string> QMLauncherMediator::listNotificationInterests() const {
  // Starts from the base's list, without which the notifications that the base handles would no
  // longer arrive. A name added here needs its branch in handleNotification.
  std::vector<std::string> interests = QMLobbyMediator::listNotificationInterests();
  interests.insert(interests.end(), {F::SHOW_SIGNING_IN_POPUP, F::HIDE_SIGNING_IN_POPUP,
                                     F::CLEAR_VIEWS_FROM_LAUNCHER, F::LAUNCH_EXTERNAL_APP});
  return interests;
}

void QMLauncherMediator::handleNotification(const mvc::Notification& notification) {
  auto* launcher = lobby<QMLauncher>();
  const std::string& name = notification.name;
  if (name == F::SHOW_SIGNING_IN_POPUP) return launcher->showSigningInPopup(notification.body.text());
  if (name == F::HIDE_SIGNING_IN_POPUP) return launcher->hidePopup();
  if (name == F::CLEAR_VIEWS_FROM_LAUNCHER) return launcher->clearCurViewAndMediatorData();
  if (name == F::LAUNCH_EXTERNAL_APP) {
    // A body that is no ExternalAppURIObject is dropped silently.
    if (const auto* app = notification.body.as<ExternalAppURIObject>()) launcher->launchExternalApp(*app);
    return;
  }
  QMLobbyMediator::handleNotification(notification);
}

void QMLauncherMediator::onClearCurMediatorData() {
  // The keyboard's mediator outlives a change of the view, so clearing the current one would not
  // take the keyboard away. It is hidden before the base goes on.
  sendNotification(F::KEYBOARD_HIDE);
  QMLobbyMediator::onClearCurMediatorData();
}

stage::Ref<QMMediator> QMLauncherMediator::makeKeyboardMediator(QMView* keyboardView) {
  return stage::make<KeyboardMediator>(dynamic_cast<KeyboardView*>(keyboardView));
}

void QMLauncherMediator::handlePopupOkClick(const std::string& popupText) {
  // The popup is known by its text alone, so it must be shown with this same constant. OK then
  // closes the app, as there is no way on after the timeout.
  if (popupText == PopupConsts::LOBBY_URL_MONITOR_TIMEOUT_ERROR) return lobby<QMLauncher>()->exitApp();
  QMLobbyMediator::handlePopupOkClick(popupText);
}

void QMLauncherMediator::handlePopupYesClick(const std::string& popupText) {
  if (popupText == PopupConsts::QUIT_APP_QUERY) return lobby<QMLauncher>()->exitApp();
  QMLobbyMediator::handlePopupYesClick(popupText);
}

void QMLauncherMediator::handlePopupCancelClick(const std::string& popupText) {
  const ErrorVO& error = ErrorVO::getInstance();
  // In a launcher a cancel on these two popups ends in a log line and does not reach the base. A
  // module leaves through EXIT_MODULE instead.
  if (popupText == error.missingFilePopupMsg() || popupText == error.blockedFilePopupMsg())
    return QMLogger::warning("We are not handling missing or blocked sounds in Launchers");
  QMLobbyMediator::handlePopupCancelClick(popupText);
}

}  // namespace common
