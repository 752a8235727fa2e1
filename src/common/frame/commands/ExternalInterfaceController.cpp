#include "common/frame/commands/ExternalInterfaceController.h"

#include "common/frame/QMFacade.h"
#include "common/tools/QMLogger.h"

namespace common {

void ExternalInterfaceController::execute(const mvc::Notification& notification) {
  const stage::Value& call = notification.body;
  const std::string& function = call.get("javascriptFunctionName").text();
  if (notification.name == QMFacade::MAKE_EXTERNAL_INTERFACE_CALL)
    makeExternalInterfaceCall(call.get("className").text(), function, call.get("extraParametersAr"));
  else if (notification.name == QMFacade::MAKE_FLASH_BRIDGE_EXTERNAL_INTERFACE_CALL)
    makeFlashBridgeExternalInterfaceCall(function, call.get("extraParamsObj"));
  else
    QMLogger::error(QMError(QMError::SWITCH_NOT_FOUND), stage::Record{{"sw", notification.name}});
}

}  // namespace common
