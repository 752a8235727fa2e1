/*
 * Wires the launcher's notifications to the commands that carry them out. The base class registers
 * its own first, then the startup and the launcher's commands follow. Several names may lead to
 * one controller class, as with the three steps of the login.
 */
#include "launcher/App1LauncherFacade.h"

#include "launcher/App1LauncherJunctionMediator.h"
#include "launcher/App1LauncherMediator.h"
#include "launcher/commands/App1ClearCachedDataController.h"
#include "launcher/commands/App1ExerciseMenuController.h"
#include "launcher/commands/App1LaunchExternalAppController.h"
#include "launcher/commands/LoginController.h"
#include "launcher/commands/LogoutController.h"
#include "stage/values/Text.h"

namespace launcher {

// "KoalaLaunchModule" gives "App1LauncherFacade.koalaLaunchModuleSendStartupData": only the first
// letter changes. The name must not be empty, since substr(1) throws std::out_of_range on an empty
// view.
std::string App1LauncherFacade::sendStartupData(std::string_view lobbyName) {
  return "App1LauncherFacade." + stage::text::lowerCase(lobbyName.substr(0, 1)) +
         std::string(lobbyName.substr(1)) + "SendStartupData";
}

void App1LauncherFacade::initializeController() {
  QMLauncherFacade::initializeController();
  // The junction comes first, to hear what the launcher's set-up sends.
  registerStartup<App1Launcher, App1LauncherJunctionMediator, App1LauncherMediator>(STARTUP);
  registerCommand<LoginController>(LOAD_MIN_APP_VERSION_NUM);
  registerCommand<LoginController>(LOAD_AUTHENTICITY_TOKEN);
  registerCommand<LoginController>(LOGIN_USER);
  registerCommand<LogoutController>(LOGOUT_USER);
  registerCommand<LogoutController>(LOGOUT_USER_SUCCESSFUL);
  // Both ways of clearing share a controller, so a change to it affects both.
  registerCommand<App1ClearCachedDataController>(CLEAR_CACHED_DATA);
  registerCommand<App1ClearCachedDataController>(CLEAR_CACHED_DATA_AND_ALL_PROXIES);
  registerCommand<App1ExerciseMenuController>(LOAD_APPROPRIATE_EXERCISE_MENU);
  registerCommand<App1LaunchExternalAppController>(LAUNCH_BRAINTIDE_AU_APP);
  registerCommand<App1LaunchExternalAppController>(LAUNCH_GLIMMERLEX_APP);
}

}  // namespace launcher
