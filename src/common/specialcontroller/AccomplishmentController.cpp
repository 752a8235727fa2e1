#include "common/specialcontroller/AccomplishmentController.h"

#include "common/events/EventBody.h"
#include "common/specialmodel/AccomplishmentDataSenderProxy.h"
#include "mvc/Facade.h"

namespace common {

void AccomplishmentController::execute(const mvc::Notification& notification) {
  if (const auto* event = EventBody::in<AccomplishmentEvent>(notification.body))
    facade()->obtainProxy<AccomplishmentDataSenderProxy>()->sendAccomplishment(*event);
}

}  // namespace common
