#pragma once

#include "stage/events/Event.h"
#include "stage/values/Value.h"

namespace common {

// An event with a name and any body. It always bubbles.
class BodyEvent : public stage::Event {
 public:
  explicit BodyEvent(std::string_view eventName, stage::Value eventBody = {})
      : Event(eventName, true), eventBody_(std::move(eventBody)) {}

  const std::string& eventName() const { return type(); }
  const stage::Value& eventBody() const { return eventBody_; }

 private:
  stage::Value eventBody_;
};

}  // namespace common
