#include "common/records/requests/AccomplishmentDataRequest.h"

#include "common/tools/QMJson.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/AccomplishmentConsts.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

namespace {

using C = AccomplishmentConsts;

std::string payload(const AccomplishmentEvent& event) {
  const std::string& type = event.accomplishmentType();
  stage::Value data =
      stage::Record{{"type", type}, {"token", event.token()}, {"accomplishments", event.accomplishments()}};
  if (type == C::TYPE_EXERCISE)
    data.set("exercise_key", event.accomplishmentName());
  else if (type == C::TYPE_GAME || type == C::TYPE_PRIZEWHEEL || type == C::TYPE_QUESTS)
    data.set("name", event.accomplishmentName());
  else
    QMLogger::error(QMError(QMError::SWITCH_NOT_FOUND), stage::Record{{"sw", type}});
  return QMJson::stringify(data);
}

}  // namespace

AccomplishmentDataRequest::AccomplishmentDataRequest(const AccomplishmentEvent& event)
    : AccomplishmentDataRequest(payload(event)) {}

AccomplishmentDataRequest::AccomplishmentDataRequest(const std::string& data)
    : StudentPostRequest(QMRequestConsts::ACCOMPLISHMENTS(), {{"data", data}}) {
  removeTimestamp();
}

}  // namespace common
