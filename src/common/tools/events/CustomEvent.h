#pragma once

#include "common/tools/events/BodyEvent.h"

namespace common {

// The general event of the app, for all that needs no class of its own.
class CustomEvent : public BodyEvent {
 public:
  using BodyEvent::BodyEvent;

  // None for an event of another class.
  static stage::Value bodyOf(const stage::Event& event) {
    const auto* custom = dynamic_cast<const CustomEvent*>(&event);
    return custom ? custom->eventBody() : stage::Value();
  }

  std::unique_ptr<stage::Event> clone() const override {
    return std::make_unique<CustomEvent>(type(), eventBody());
  }
  // The members of the body.
  std::string toString() const override;
};

}  // namespace common
