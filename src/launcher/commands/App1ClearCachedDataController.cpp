#include "launcher/commands/App1ClearCachedDataController.h"

#include "common/frame/ModuleTable.h"
#include "common/records/SharedExerciseResultsVO.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "launcher/App1LauncherFacade.h"

namespace launcher {

void App1ClearCachedDataController::execute(const mvc::Notification& notification) {
  if (notification.name == App1LauncherFacade::CLEAR_CACHED_DATA_AND_ALL_PROXIES) {
    sendNotification(App1LauncherFacade::CLEAR_ALL_PROXIES);
    return sendNotification(App1LauncherFacade::CLEAR_CACHED_DATA);
  }
  common::SharedMasterExerciseVO::getInstance().clearData();
  common::SharedExerciseResultsVO::getInstance().clearVO();
  if (!notification.body.isNone() && !notification.body.toFlag()) return;
  for (const common::ModuleRow& module : common::ModuleTable::getInstance().rows())
    if (module.clearTracker) module.clearTracker();
}

}  // namespace launcher
