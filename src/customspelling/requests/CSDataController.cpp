#include "customspelling/requests/CSDataController.h"

#include <algorithm>

#include "common/tools/QMLogger.h"
#include "common/tools/consts/QMNotifications.h"
#include "customspelling/requests/CSProxy.h"
#include "mvc/Facade.h"

namespace customspelling {

namespace {

void endQuestion(mvc::Facade& core, const CSRequest& request) {
  auto* asking = dynamic_cast<CSProxy*>(core.retrieveProxy(request.proxyName));
  if (!asking || request.kind != CSRequest::QUESTION) return;
  asking->dispose();
  core.sendNotification(common::QMNotifications::HIDE_SAVING_POPUP);
}

}  // namespace

void CSDataController::execute(const mvc::Notification& notification) {
  const auto requests = CSRequest::all();
  const auto request = std::find_if(requests.begin(), requests.end(), [&](const CSRequest& each) {
    return each.notification == notification.name;
  });
  if (request == requests.end())
    return common::QMLogger::error(common::QMError("CS - Switch not found"),
                                   stage::Record{{"sw", notification.name}});
  endQuestion(*facade(), *request);
  if (!facade()->hasProxy(request->proxyName))
    facade()->registerProxy(stage::make<CSProxy>(*request, facade()->key()));
  dynamic_cast<CSProxy*>(facade()->retrieveProxy(request->proxyName))->send(notification.body);
}

void CSDataController::endQuestions(mvc::Facade& core) {
  for (const CSRequest& request : CSRequest::all()) endQuestion(core, request);
}

}  // namespace customspelling
