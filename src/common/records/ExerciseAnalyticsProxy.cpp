/*
 * Sends one usage event through APIProxy, with an error that names the failed task.
 */
#include "common/records/ExerciseAnalyticsProxy.h"

#include "common/records/requests/ExerciseAnalyticsRequest.h"
#include "common/tools/QMLogger.h"

namespace common {

void ExerciseAnalyticsProxy::send(const ExerciseAnalyticsEvent& event) {
  APIProxy::send(stage::make<ExerciseAnalyticsRequest>(event),
                 {.error = QMError("Error sending Exercise Analytics")});
}

void ExerciseAnalyticsProxy::handleNoInternetConnection() {
  QMLogger::info("No connection: the usage of this exercise is not counted.");
  // Without a connection the proxy ends here after a log line; the event is not kept for later.
  dispose();
}

}  // namespace common
