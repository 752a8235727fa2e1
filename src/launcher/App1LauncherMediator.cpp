#include "launcher/App1LauncherMediator.h"

#include "common/frame/ModuleTable.h"
#include "common/records/RunningProxiesVO.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "launcher/App1LauncherFacade.h"
#include "launcher/LoadingView.h"
#include "launcher/login/LoginMenuMediator.h"
#include "launcher/menu/FreeLearningMenuMediator.h"
#include "launcher/records/App1LauncherVO.h"
#include "launcher/shelf/BooksMenuMediator.h"
#include "launcher/toolbar/ToolbarMainMediator.h"
#include "stage/time/Timers.h"

namespace launcher {

using F = App1LauncherFacade;
using common::ModuleTable;
using common::PopupConsts;
using common::ViewNamesConsts;

namespace {

struct Call {
  const char* notification;
  void (App1Launcher::*operation)();
};

constexpr Call CALLS[] = {
    {F::LOAD_LOGIN_MENU, &App1Launcher::createLoginView},
    {F::LOAD_FREE_LEARNING_MENU, &App1Launcher::createFreeLearningMenuView},
    {F::LOAD_BOOKS_MENU, &App1Launcher::createBooksMenuView},
    {F::TOOLBAR_MAIN_SHOW, &App1Launcher::createToolbarMainView},
    {F::TOOLBAR_MAIN_HIDE, &App1Launcher::clearToolbarMainView},
    {F::MAIN_TOOLBAR_BACK, &App1Launcher::handleNavigateBack},
};

}  // namespace

App1LauncherMediator::App1LauncherMediator(const stage::Ref<App1Launcher>& launcher)
    : QMLauncherMediator(NAME, launcher) {
  onLobbyEvent(App1Launcher::CLEAR_CACHED_DATA, [this] { sendNotification(F::CLEAR_CACHED_DATA); });
  onLobbyEvent(App1Launcher::CLEAR_CACHED_DATA_BUT_NOT_MENU_TRACKERS,
               [this] { sendNotification(F::CLEAR_CACHED_DATA, false); });
  onLobbyEvent(App1Launcher::CLEAR_TOOLBAR_MAIN_MEDIATOR,
               [this] { sendNotification(F::CLEAR_TOOLBAR_MAIN_MEDIATOR); });
  onLobbyEvent(App1Launcher::REGISTER_TOOLBAR_MAIN_MEDIATOR, [this] {
    replaceMediator(stage::make<ToolbarMainMediator>(app1Launcher()->toolbarMainView()));
  });
  onLobbyEvent(App1Launcher::SHOW_EXIT_EXERCISE_QUERY,
               [this] { sendNotification(F::SHOW_QUERY_POPUP, PopupConsts::QUIT_EXERCISE_QUERY); });
  onLobbyEvent(App1Launcher::LOAD_APPROPRIATE_EXERCISE_MENU,
               [this] { sendNotification(F::LOAD_APPROPRIATE_EXERCISE_MENU); });
  for (const Call& call : CALLS) on(call.notification, [this, call] { (app1Launcher()->*call.operation)(); });
  for (const common::ModuleRow& module : ModuleTable::getInstance().rows())
    on(module.loadNotification, [this, &module] { app1Launcher()->loadModule(module); });
  on(F::LOGIN_USER_SUCCESSFUL, [this] { showFirstMenu(); });
  on(F::HIDE_SAVING_POPUP, [this] { hideSavingPopup(); });
  onYes(PopupConsts::LOGOUT_USER_QUERY, [this] { sendNotification(F::LOGOUT_USER); });
  onYes(PopupConsts::LOGOUT_UNSAVED_QUERY, [this] { sendNotification(F::LOGOUT_USER_SUCCESSFUL); });
  onNo(PopupConsts::LOGOUT_UNSAVED_QUERY, [this] { sendNotification(F::RETRY_REQUEST); });
  // The task menu has no toolbar; the next child wants to sign in.
  onOk(PopupConsts::TASK_PROGRAM_LOCKING_ALERT,
       [this] { sendNotification(F::SHOW_QUERY_POPUP, PopupConsts::LOGOUT_USER_QUERY); });
}

void App1LauncherMediator::showFirstMenu() {
  const bool tasksFirst = App1LauncherVO::getInstance().lockToTaskMenu() &&
                          ModuleTable::getInstance().findLoadedOn(F::LOAD_TASK_MODULE);
  sendNotification(tasksFirst ? F::LOAD_TASK_MODULE : F::LOAD_FREE_LEARNING_MENU);
}

void App1LauncherMediator::hideSavingPopup() {
  app1Launcher()->hideSavingPopup();
  // They have waited for its end, or the screen that follows has begun to load below them.
  if (hasNews()) stage::Timers::instance().callLater(0, {this, [this] { showNewsUnlessCovered(); }});
}

void App1LauncherMediator::onUrlMonitorInitialSetupComplete() {
  sendNotification(F::LOAD_MIN_APP_VERSION_NUM);
}

void App1LauncherMediator::onUrlMonitorTimeout() {
  app1Launcher()->showNonCloseablePopup(PopupConsts::LOBBY_URL_MONITOR_TIMEOUT_ERROR);
}

void App1LauncherMediator::onModuleAdded() {
  common::QMModule* module = app1Launcher()->curModule();
  sendNotification(F::MODULE_ADDED, stage::Value(module));
  sendNotification(F::sendStartupData(module->lobbyName()));
}

std::vector<common::QMLobbyMediator::Screen> App1LauncherMediator::screens() const {
  return {screen<LoginMenuMediator>(ViewNamesConsts::LOGIN_MENU_VIEW),
          screen<FreeLearningMenuMediator>(ViewNamesConsts::FREE_LEARNING_VIEW),
          screen<BooksMenuMediator>(ViewNamesConsts::BOOKS_MENU_VIEW),
          {LoadingView::VIEW_NAME, [](common::QMView* view) {
             return stage::make<common::QMMediator>(LoadingView::VIEW_NAME, view);
           }}};
}

void App1LauncherMediator::onClearCurMediatorData() {
  sendNotification(F::SETTINGS_MENU_DROPDOWN_HIDE);
  QMLauncherMediator::onClearCurMediatorData();
}

bool App1LauncherMediator::wouldLogoutLoseWork() const {
  if (common::RunningProxiesVO::getInstance().areSaving()) return true;
  if (!isModuleShown()) return false;
  const common::QMModule& module = *app1Launcher()->curModule();
  const common::ModuleRow* row = ModuleTable::getInstance().find(module.lobbyName());
  return row && row->question && !row->question(module).empty();
}

void App1LauncherMediator::onPopupLogoutClick() {
  if (wouldLogoutLoseWork()) return sendNotification(F::SHOW_QUERY_POPUP, PopupConsts::LOGOUT_UNSAVED_QUERY);
  sendNotification(F::LOGOUT_USER_SUCCESSFUL);
}

void App1LauncherMediator::resetDataAndReturnToLoginMenu() { sendNotification(F::LOGOUT_USER); }

}  // namespace launcher
