/*
 * Links the launcher's view to the rest of the application in both directions. Events of the lobby
 * go out as notifications, and incoming notifications call an operation of App1Launcher, load a
 * module or fall through to the base class. Two tables drive the incoming side, CALLS for fixed
 * operations and ModuleTable for modules, and both the list of interests and the handling read
 * them. A successful login leads to the first menu.
 */
#include "app1/launcher/view/mediators/App1LauncherMediator.h"

#include "app1/launcher/App1LauncherFacade.h"
#include "app1/launcher/model/vo/App1LauncherVO.h"
#include "app1/launcher/view/mediators/FreeLearningMenuMediator.h"
#include "app1/launcher/view/mediators/LoginMenuMediator.h"
#include "app1/launcher/view/mediators/ToolbarMainMediator.h"
#include "common/consts/PopupConsts.h"
#include "common/consts/ViewNamesConsts.h"
#include "common/core/ModuleTable.h"

namespace launcher {

using F = App1LauncherFacade;
using common::ModuleTable;
using common::PopupConsts;
using common::ViewNamesConsts;

namespace {

// A notification and the App1Launcher method that it calls, without arguments.
struct Call {
  const char* notification;
  void (App1Launcher::*operation)();
};

// A row here is enough for a new operation: listNotificationInterests() subscribes to it and
// handleNotification() calls it.
constexpr Call CALLS[] = {
    {F::LOAD_LOGIN_MENU, &App1Launcher::createLoginView},
    {F::LOAD_FREE_LEARNING_MENU, &App1Launcher::createFreeLearningMenuView},
    {F::TOOLBAR_MAIN_SHOW, &App1Launcher::createToolbarMainView},
    {F::TOOLBAR_MAIN_HIDE, &App1Launcher::clearToolbarMainView},
    {F::MAIN_TOOLBAR_BACK, &App1Launcher::handleNavigateBack},
};

}  // namespace

void App1LauncherMediator::onRegister() {
  onLobbyEvent(App1Launcher::CLEAR_CACHED_DATA, [this] { sendNotification(F::CLEAR_CACHED_DATA); });
  // Same notification as above, but with false as its body, which tells the two kinds of clearing
  // apart.
  onLobbyEvent(App1Launcher::CLEAR_CACHED_DATA_BUT_NOT_MENU_TRACKERS,
               [this] { sendNotification(F::CLEAR_CACHED_DATA, false); });
  onLobbyEvent(App1Launcher::CLEAR_TOOLBAR_MAIN_MEDIATOR,
               [this] { sendNotification(F::CLEAR_TOOLBAR_MAIN_MEDIATOR); });
  onLobbyEvent(App1Launcher::REGISTER_TOOLBAR_MAIN_MEDIATOR, [this] {
    // The mediator is made for the toolbar view that the launcher has at this moment, so that view
    // must exist before the event is sent.
    replaceMediator(stage::make<ToolbarMainMediator>(app1Launcher()->toolbarMainView()));
  });
  onLobbyEvent(App1Launcher::SHOW_EXIT_EXERCISE_QUERY,
               [this] { sendNotification(F::SHOW_QUERY_POPUP, PopupConsts::QUIT_EXERCISE_QUERY); });
  onLobbyEvent(App1Launcher::LOAD_APPROPRIATE_EXERCISE_MENU,
               [this] { sendNotification(F::LOAD_APPROPRIATE_EXERCISE_MENU); });
  QMLauncherMediator::onRegister();
}

std::vector<std::string> App1LauncherMediator::listNotificationInterests() const {
  std::vector<std::string> interests = QMLauncherMediator::listNotificationInterests();
  interests.push_back(F::LOGIN_USER_SUCCESSFUL);
  for (const Call& call : CALLS) interests.push_back(call.notification);
  // Each module is loaded by a notification of its own, so the module table must be filled before
  // the interests are asked for.
  for (const common::ModuleRow& module : ModuleTable::getInstance().rows())
    interests.push_back(module.loadNotification);
  return interests;
}

void App1LauncherMediator::handleNotification(const mvc::Notification& notification) {
  const std::string& name = notification.name;
  if (name == F::LOGIN_USER_SUCCESSFUL) return showFirstMenu();
  // The first match ends the search: a name in CALLS never reaches the module table, and only
  // names found in neither place go to the base class.
  for (const Call& call : CALLS)
    if (name == call.notification) return (app1Launcher()->*call.operation)();
  if (const common::ModuleRow* module = ModuleTable::getInstance().findLoadedOn(name))
    return app1Launcher()->loadModule(*module);
  QMLauncherMediator::handleNotification(notification);
}

void App1LauncherMediator::showFirstMenu() {
  // Being locked to the tasks is not enough: without a module that loads on LOAD_TASK_MODULE, the
  // free learning menu opens instead.
  const bool tasksFirst = App1LauncherVO::getInstance().lockToTaskMenu() &&
                          ModuleTable::getInstance().findLoadedOn(F::LOAD_TASK_MODULE);
  sendNotification(tasksFirst ? F::LOAD_TASK_MODULE : F::LOAD_FREE_LEARNING_MENU);
}

void App1LauncherMediator::onUrlMonitorInitialSetupComplete() {
  sendNotification(F::LOAD_MIN_APP_VERSION_NUM);
}

void App1LauncherMediator::onUrlMonitorTimeout() {
  app1Launcher()->showNonCloseablePopup(PopupConsts::LOBBY_URL_MONITOR_TIMEOUT_ERROR);
}

void App1LauncherMediator::onModuleAdded() {
  common::QMModule* module = app1Launcher()->curModule();
  // The module is announced before its startup data is asked for; the second notification's name
  // is derived from the module's lobby name.
  sendNotification(F::MODULE_ADDED, stage::Value(module));
  sendNotification(F::sendStartupData(module->lobbyName()));
}

std::vector<common::QMLobbyMediator::Screen> App1LauncherMediator::screens() const {
  return {screen<LoginMenuMediator>(ViewNamesConsts::LOGIN_MENU_VIEW),
          screen<FreeLearningMenuMediator>(ViewNamesConsts::FREE_LEARNING_VIEW)};
}

void App1LauncherMediator::onClearCurMediatorData() {
  // The dropdown is hidden before the base class clears the data of the current mediator.
  sendNotification(F::SETTINGS_MENU_DROPDOWN_HIDE);
  QMLauncherMediator::onClearCurMediatorData();
}

void App1LauncherMediator::onPopupLogoutClick() { sendNotification(F::LOGOUT_USER_SUCCESSFUL); }

void App1LauncherMediator::handlePopupYesClick(const std::string& popupText) {
  // A confirmed logout only asks for it with LOGOUT_USER, whereas onPopupLogoutClick() and
  // resetDataAndReturnToLoginMenu() announce LOGOUT_USER_SUCCESSFUL at once. Other questions are
  // left to the base class.
  if (popupText == PopupConsts::LOGOUT_USER_QUERY) return sendNotification(F::LOGOUT_USER);
  QMLauncherMediator::handlePopupYesClick(popupText);
}

void App1LauncherMediator::resetDataAndReturnToLoginMenu() { sendNotification(F::LOGOUT_USER_SUCCESSFUL); }

}  // namespace launcher
