#pragma once

#include "common/frame/commands/QMController.h"

namespace common {

// A call to the web page around a module. In the app there is none, and nothing happens.
class ExternalInterfaceController : public QMController {
 public:
  void execute(const mvc::Notification& notification) override;

 protected:
  virtual void makeExternalInterfaceCall(const std::string& /*className*/,
                                         const std::string& /*javascriptFunctionName*/,
                                         const stage::Value& /*extraParametersAr*/) {}
  // By the page's bridge function.
  virtual void makeFlashBridgeExternalInterfaceCall(const std::string& /*javascriptFunctionName*/,
                                                    const stage::Value& /*extraParamsObj*/) {}
};

}  // namespace common
