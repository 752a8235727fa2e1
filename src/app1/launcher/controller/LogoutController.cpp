/*
 * Handles logging out in two passes. LOGOUT_USER only sends the request through LogoutProxy; any
 * other notification that runs this command wipes the student's state and leads back to the login
 * menu.
 */
#include "app1/launcher/controller/LogoutController.h"

#include "app1/launcher/App1LauncherFacade.h"
#include "app1/launcher/model/proxies/LogoutProxy.h"
#include "app1/launcher/model/vo/App1LauncherVO.h"
#include "app1/launcher/model/vo/BooksMenuVO.h"
#include "app1/launcher/model/vo/FreeLearningMenuVO.h"
#include "common/core/ModuleTable.h"
#include "common/specialmodel/DownloadedAssetsVO.h"
#include "common/specialmodel/UserVO.h"
#include "common/tools/JsonWebTokenMonitor.h"
#include "stage/net/Network.h"

namespace launcher {

using F = App1LauncherFacade;

void LogoutController::execute(const mvc::Notification& notification) {
  // Nothing is reset in this pass, because the request needs the user's id from UserVO.
  if (notification.name == F::LOGOUT_USER) return facade()->obtainProxy<LogoutProxy>()->logoutUser();
  reset();
}

void LogoutController::reset() {
  common::UserVO::getInstance().resetVO();
  App1LauncherVO::getInstance().resetVO();
  FreeLearningMenuVO::getInstance().resetVO();
  BooksMenuVO::getInstance().resetVO();
  common::JsonWebTokenMonitor::getInstance().resetVO();
  // A module need not have a reset of its own.
  for (const common::ModuleRow& module : common::ModuleTable::getInstance().rows())
    if (module.reset) module.reset();
  common::DownloadedAssetsVO::getInstance().resetVO();
  sendNotification(F::HIDE_SAVING_POPUP);
  sendNotification(F::CLEAR_CACHED_DATA_AND_ALL_PROXIES);
  stage::Network::instance().forgetCookies();
  sendNotification(F::CLEAR_PERSISTENT_MEDIATORS);
  // Comes last, so that the login menu is asked for only after the data, cookies and persistent
  // mediators have been dealt with.
  sendNotification(F::LOAD_LOGIN_MENU);
}

}  // namespace launcher
