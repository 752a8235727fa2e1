#include "common/frame/QMJunctionMediator.h"

#include <algorithm>

#include "common/frame/pipes/PipeAwareModuleConsts.h"

namespace common {

namespace {

// The body travels only with routes that say so.
stage::Value bodyFor(const PipeRoute& route, const stage::Value& body) {
  return route.body == PipeRoute::WITH_BODY ? body : stage::Value();
}

}  // namespace

QMJunctionMediator::QMJunctionMediator(std::string junctionMediatorName, const char* outputPipe,
                                       std::span<const PipeRoute> outgoing,
                                       std::span<const PipeRoute> incoming)
    : Recorded(std::move(junctionMediatorName)),
      outputPipe_(outputPipe),
      incoming_(incoming.begin(), incoming.end()) {
  for (const PipeRoute& route : outgoing) addOutgoing(route);
}

void QMJunctionMediator::addOutgoing(const PipeRoute& route) {
  on(route.sentOn,
     [this, route](const stage::Value& body) { sendMessage(route.message, bodyFor(route, body)); });
}

void QMJunctionMediator::handlePipeMessage(const mvc::PipeMessage& message) {
  const auto route = std::find_if(incoming_.rbegin(), incoming_.rend(),
                                  [&](const PipeRoute& each) { return message.type == each.message; });
  if (route != incoming_.rend()) sendNotification(route->becomes, bodyFor(*route, message.body));
}

void QMJunctionMediator::sendMessage(const char* type, const stage::Value& body) {
  NotificationStackTraceVO::getInstance().addNotification(type);
  junction().sendMessage(outputPipe_, {.type = type, .body = body});
}

void QMJunctionMediator::removePipes() {
  junction().removePipe(PipeAwareModuleConsts::MODULE_TO_SHELL_PIPE);
  junction().removePipe(PipeAwareModuleConsts::SHELL_TO_MODULE_PIPE);
}

}  // namespace common
