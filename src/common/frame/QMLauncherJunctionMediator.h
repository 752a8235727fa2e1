#pragma once

#include "common/frame/QMJunctionMediator.h"
#include "mvc/pipes/PipeAware.h"

namespace common {

// The launcher's end of the pipes. It connects each new module and cuts off the one that goes.
class QMLauncherJunctionMediator : public QMJunctionMediator {
 public:
  explicit QMLauncherJunctionMediator(std::string junctionMediatorName);

 protected:
  void sendMessageToModule(const char* type, const stage::Value& body = {}) { sendMessage(type, body); }
  void connectModule(mvc::PipeAware& module);
  void disconnectModule() { removePipes(); }
};

}  // namespace common
