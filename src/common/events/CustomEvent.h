#pragma once

#include "stage/events/Event.h"
#include "stage/values/Value.h"

namespace common {

// The general event of the app: a name and any body. It always bubbles.
class CustomEvent : public stage::Event {
 public:
  explicit CustomEvent(std::string_view eventName, stage::Value eventBody = {})
      : Event(eventName, true), eventBody_(std::move(eventBody)) {}

  const std::string& eventName() const { return type(); }
  const stage::Value& eventBody() const { return eventBody_; }

  std::unique_ptr<stage::Event> clone() const override {
    return std::make_unique<CustomEvent>(type(), eventBody_);
  }
  // The members of the body.
  std::string toString() const override;

 private:
  stage::Value eventBody_;
};

}  // namespace common
