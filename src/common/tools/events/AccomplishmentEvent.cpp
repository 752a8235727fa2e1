#include "common/tools/events/AccomplishmentEvent.h"

#include "common/tools/URLTimeStamper.h"
#include "common/tools/consts/AccomplishmentConsts.h"
#include "common/tools/events/EventText.h"

namespace common {

AccomplishmentEvent::AccomplishmentEvent(std::string accomplishmentName, stage::Value accomplishmentsAr,
                                         double userId, std::string accomplishmentType, std::string token)
    : Event(ACCOMPLISHMENT_ACHIEVED, true),
      accomplishmentType_(accomplishmentType.empty() ? AccomplishmentConsts::TYPE_GAME : accomplishmentType),
      accomplishmentName_(std::move(accomplishmentName)),
      token_(token.empty() ? URLTimeStamper::getTimeStamp() + "-" + stage::numberText(userId) : token),
      userId_(userId),
      accomplishments_(std::move(accomplishmentsAr)) {}

std::unique_ptr<stage::Event> AccomplishmentEvent::clone() const {
  return std::make_unique<AccomplishmentEvent>(accomplishmentName_, accomplishments_, userId_,
                                               accomplishmentType_, token_);
}

std::string AccomplishmentEvent::toString() const {
  return eventText("AccomplishmentEvent", {{"accomplishmentType", accomplishmentType_},
                                           {"accomplishmentName", accomplishmentName_},
                                           {"token", token_},
                                           {"userId", userId_},
                                           {"accomplishments", accomplishments_}});
}

}  // namespace common
