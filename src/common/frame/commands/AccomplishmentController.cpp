#include "common/frame/commands/AccomplishmentController.h"

#include "common/records/AccomplishmentDataSenderProxy.h"
#include "common/tools/events/EventBody.h"
#include "mvc/Facade.h"

namespace common {

void AccomplishmentController::execute(const mvc::Notification& notification) {
  if (const auto* event = EventBody::in<AccomplishmentEvent>(notification.body))
    facade()->obtainProxy<AccomplishmentDataSenderProxy>()->sendAccomplishment(*event);
}

}  // namespace common
