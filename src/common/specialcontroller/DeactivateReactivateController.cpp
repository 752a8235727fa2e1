#include "common/specialcontroller/DeactivateReactivateController.h"

#include "common/core/QMFacade.h"
#include "common/specialmodel/NetworkStatusVO.h"
#include "common/specialmodel/RunningProxiesVO.h"

namespace common {

void DeactivateReactivateController::execute(const mvc::Notification& notification) {
  const bool deactivates = notification.name == QMFacade::DEACTIVATE_APP;
  for (const auto& proxy : RunningProxiesVO::getInstance().proxiesOf(coreKey()))
    deactivates ? proxy->pause() : proxy->resume();
  QMURLMonitor* monitor = NetworkStatusVO::getInstance().qmUrlMonitor();
  if (monitor) deactivates ? monitor->deactivate() : monitor->reactivate();
}

}  // namespace common
