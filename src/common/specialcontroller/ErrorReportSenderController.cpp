#include "common/specialcontroller/ErrorReportSenderController.h"

#include "common/specialmodel/ErrorReportSenderProxy.h"
#include "mvc/Facade.h"

namespace common {

void ErrorReportSenderController::execute(const mvc::Notification& notification) {
  facade()->obtainProxy<ErrorReportSenderProxy>()->sendReport(notification.body);
}

}  // namespace common
