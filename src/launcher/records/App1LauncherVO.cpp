#include "launcher/records/App1LauncherVO.h"

#include "common/tools/QMLogger.h"

namespace launcher {

void App1LauncherVO::populateVO(const Student& student) {
  if (!hasNotBeenPopulatedYet_)
    return common::QMLogger::error(common::QMError("App1LauncherVO has already been populated"));
  hasNotBeenPopulatedYet_ = false;
  student_ = student;
}

void App1LauncherVO::resetVO() {
  student_ = {};
  hasNotBeenPopulatedYet_ = true;
}

}  // namespace launcher
