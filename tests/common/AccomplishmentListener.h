#pragma once

#include "common/frame/QMFacade.h"
#include "common/tools/QMJson.h"
#include "common/tools/events/AccomplishmentEvent.h"
#include "common/tools/events/EventBody.h"
#include "mvc/Mediator.h"

namespace common {

// Notes what a module reports as won: "name type [milestones]".
class AccomplishmentListener : public mvc::Mediator {
 public:
  explicit AccomplishmentListener(std::vector<std::string>& heard) : Mediator("AccomplishmentListener") {
    on(QMFacade::SEND_ACCOMPLISHMENT_DATA, [&heard](const stage::Value& body) {
      const auto* event = EventBody::in<AccomplishmentEvent>(body);
      heard.push_back(event->accomplishmentName() + " " + event->accomplishmentType() + " " +
                      QMJson::stringify(event->accomplishments()));
    });
  }
};

}  // namespace common
