#pragma once

#include "common/frame/QMJunctionMediator.h"

namespace common {

// A module's end of the pipes. What a module cannot do itself inside the launcher (popups, keyboard, leaving)
// it asks for through here.
class QMModuleJunctionMediator : public QMJunctionMediator {
 public:
  struct Names {
    // The message that brings the start data, and the notification that it becomes.
    const char* startMessage;
    const char* startupDataReceived;
    const char* exitMessage;
  };

  QMModuleJunctionMediator(std::string junctionMediatorName, const Names& names);

  void onRegister() override;
  void onRemove() override { removePipes(); }
  void handlePipeMessage(const mvc::PipeMessage& message) override;

 protected:
  // Leaves the module: its exit message makes the launcher clear it within this call, so a subclass releases
  // what it has first and calls the base last. A module that may not be left does not call it.
  virtual void exitModule();

  void sendMessageToShell(const char* type, const stage::Value& body = {}) { sendMessage(type, body); }

 private:
  void leave();

  const char* exitMessage_;
  bool cleared_ = false;
};

}  // namespace common
