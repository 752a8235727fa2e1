#include "mvc/pipes/JunctionMediator.h"

namespace mvc {

std::vector<std::string> JunctionMediator::listNotificationInterests() const {
  return {ACCEPT_INPUT_PIPE, ACCEPT_OUTPUT_PIPE};
}

void JunctionMediator::handleNotification(const Notification& notification) {
  const stage::Ref<Pipe> pipe = notification.body.as<Pipe>();
  if (notification.name == ACCEPT_INPUT_PIPE) {
    if (junction_.registerPipe(notification.type, Junction::Kind::INPUT, pipe))
      junction_.addPipeListener(notification.type, {this, &JunctionMediator::handlePipeMessage});
  } else if (notification.name == ACCEPT_OUTPUT_PIPE) {
    junction_.registerPipe(notification.type, Junction::Kind::OUTPUT, pipe);
  }
}

}  // namespace mvc
