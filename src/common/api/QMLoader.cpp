/*
 * Sends queued requests and reports the ended ones through onReply_, with a pause in between if
 * needed. A request moves from the queue to the active list until onEnd. A reply that comes during
 * a pause waits in the completed list until start() has it handed over.
 */
#include "common/api/QMLoader.h"

#include <algorithm>

#include "stage/time/Timers.h"

namespace common {

void QMLoader::start() {
  isPaused_ = false;
  // Through a timer, so that onReply_ does not run inside start(); handOver checks for a new pause
  // itself.
  if (!completedRequests_.empty()) stage::Timers::instance().callLater(0, {this, &QMLoader::handOver});
  while (!isPaused_ && !requestQueue_.empty()) {
    const stage::Ref<APIRequest> request = requestQueue_.front();
    requestQueue_.pop_front();
    activeRequests_.push_back(request);
    request->load({this, &QMLoader::onEnd});
  }
}

void QMLoader::pause() {
  isPaused_ = true;
  // Requests that do more than read stay open and may end during the pause. The reads are closed
  // and return to the front of the queue in their old order.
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
  // Held here, as the active list may have had the last reference.
  const stage::Ref<APIRequest> ended(&request);
  std::erase(activeRequests_, ended);
  if (!isPaused_)
    onReply_(request);
  else if (request.statusCode() == 0)
    requestQueue_.push_back(ended);
  else
    completedRequests_.push_back(ended);
}

void QMLoader::handOver() {
  while (!isPaused_ && !completedRequests_.empty()) {
    const stage::Ref<APIRequest> request = completedRequests_.front();
    completedRequests_.pop_front();
    onReply_(*request);
  }
}

void QMLoader::dispose() {
  for (const auto& request : activeRequests_) request->close();
  activeRequests_.clear();
  requestQueue_.clear();
  completedRequests_.clear();
}

}  // namespace common
