#include "common/records/requests/QMLoader.h"

#include <algorithm>

#include "common/records/requests/CallLanes.h"
#include "common/tools/QMLogger.h"
#include "stage/time/Timers.h"

namespace common {

namespace {

void warnOfUnknownStatus(int statusCode) {
  if (statusCode >= 200 && statusCode < 600) return;
  const char* hint =
      statusCode == 0 ? " - Looks like your statusCode is 0. Is your staging server up and running?" : "";
  QMLogger::warning("Received Unknown Status Code: " + std::to_string(statusCode) + hint);
}

}  // namespace

void QMLoader::pushRequest(const stage::Ref<APIRequest>& request) {
  requestQueue_.push_back(request);
  CallLanes::getInstance().enter(request, {this, &QMLoader::sendQueued});
}

void QMLoader::start() {
  isPaused_ = false;
  if (!completedRequests_.empty()) stage::Timers::instance().callLater(0, {this, &QMLoader::handOver});
  sendQueued();
}

void QMLoader::sendQueued() {
  while (!isPaused_) {
    const auto next = std::find_if(requestQueue_.begin(), requestQueue_.end(), [](const auto& request) {
      return CallLanes::getInstance().isItsTurn(*request);
    });
    if (next == requestQueue_.end()) return;
    const stage::Ref<APIRequest> request = *next;
    requestQueue_.erase(next);
    activeRequests_.push_back(request);
    request->load({this, &QMLoader::onEnd});
  }
}

void QMLoader::pause() {
  isPaused_ = true;
  const auto reading = std::stable_partition(activeRequests_.begin(), activeRequests_.end(),
                                             [](const auto& request) { return !request->onlyReads(); });
  for (auto request = reading; request != activeRequests_.end(); ++request) (*request)->close();
  requestQueue_.insert(requestQueue_.begin(), reading, activeRequests_.end());
  activeRequests_.erase(reading, activeRequests_.end());
}

bool QMLoader::hasRequestsRemaining() const {
  return !requestQueue_.empty() || !activeRequests_.empty() || !completedRequests_.empty();
}

void QMLoader::onEnd(APIRequest& request) {
  const stage::Ref<APIRequest> ended(&request);
  std::erase(activeRequests_, ended);
  if (!isPaused_)
    reply(ended);
  else if (request.statusCode() == 0)
    requestQueue_.push_back(ended);
  else
    completedRequests_.push_back(ended);
}

void QMLoader::handOver() {
  while (!isPaused_ && !completedRequests_.empty()) {
    const stage::Ref<APIRequest> request = completedRequests_.front();
    completedRequests_.pop_front();
    reply(request);
  }
}

void QMLoader::reply(const stage::Ref<APIRequest>& request) {
  warnOfUnknownStatus(request->statusCode());
  onReply_(*request);
  const bool isSentAgain =
      std::find(requestQueue_.begin(), requestQueue_.end(), request) != requestQueue_.end();
  if (!isSentAgain) CallLanes::getInstance().leave(*request);
}

void QMLoader::dispose() {
  for (const auto& request : activeRequests_) request->close();
  std::vector<stage::Ref<APIRequest>> givenUp = std::exchange(activeRequests_, {});
  for (auto* waiting : {&requestQueue_, &completedRequests_}) {
    givenUp.insert(givenUp.end(), waiting->begin(), waiting->end());
    waiting->clear();
  }
  for (const auto& request : givenUp) CallLanes::getInstance().leave(*request);
}

}  // namespace common
