#include "common/frame/commands/DeactivateReactivateController.h"

#include "common/frame/QMFacade.h"
#include "common/records/NetworkStatusVO.h"
#include "common/records/RunningProxiesVO.h"

namespace common {

void DeactivateReactivateController::execute(const mvc::Notification& notification) {
  const bool deactivates = notification.name == QMFacade::DEACTIVATE_APP;
  for (const auto& proxy : RunningProxiesVO::getInstance().proxiesOf(coreKey()))
    deactivates ? proxy->pause() : proxy->resume();
  QMURLMonitor* monitor = NetworkStatusVO::getInstance().qmUrlMonitor();
  if (monitor) deactivates ? monitor->deactivate() : monitor->reactivate();
}

}  // namespace common
