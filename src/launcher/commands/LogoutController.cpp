#include "launcher/commands/LogoutController.h"

#include "common/frame/ModuleTable.h"
#include "common/records/AccomplishmentVO.h"
#include "common/records/DownloadedAssetsVO.h"
#include "common/records/UserVO.h"
#include "common/tools/JsonWebTokenMonitor.h"
#include "common/widgets/avatar/AvatarLooksVO.h"
#include "launcher/App1LauncherFacade.h"
#include "launcher/records/App1LauncherVO.h"
#include "launcher/records/BooksMenuVO.h"
#include "launcher/records/FreeLearningMenuVO.h"
#include "launcher/requests/LogoutProxy.h"
#include "stage/net/Network.h"

namespace launcher {

using F = App1LauncherFacade;

void LogoutController::execute(const mvc::Notification& notification) {
  if (notification.name == F::LOGOUT_USER) return facade()->obtainProxy<LogoutProxy>()->logoutUser();
  reset();
}

void LogoutController::reset() {
  common::UserVO::getInstance().resetVO();
  // The next child is told of none of them.
  common::AccomplishmentVO::getInstance().clearVO();
  common::AvatarLooksVO::getInstance().resetVO();
  App1LauncherVO::getInstance().resetVO();
  FreeLearningMenuVO::getInstance().resetVO();
  BooksMenuVO::getInstance().resetVO();
  common::JsonWebTokenMonitor::getInstance().resetVO();
  for (const common::ModuleRow& module : common::ModuleTable::getInstance().rows())
    if (module.reset) module.reset();
  common::DownloadedAssetsVO::getInstance().resetVO();
  sendNotification(F::HIDE_SAVING_POPUP);
  sendNotification(F::CLEAR_CACHED_DATA_AND_ALL_PROXIES);
  stage::Network::instance().forgetCookies();
  sendNotification(F::CLEAR_PERSISTENT_MEDIATORS);
  sendNotification(F::LOAD_LOGIN_MENU);
}

}  // namespace launcher
