#include "common/frame/commands/ErrorReportSenderController.h"

#include "common/records/ErrorReportSenderProxy.h"
#include "mvc/Facade.h"

namespace common {

void ErrorReportSenderController::execute(const mvc::Notification& notification) {
  facade()->obtainProxy<ErrorReportSenderProxy>()->sendReport(notification.body);
}

}  // namespace common
