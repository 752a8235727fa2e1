#pragma once

#include <memory>

#include "stage/events/Event.h"
#include "stage/values/Value.h"

namespace common {

// A copy of an event, as the body of another event, a notification or a pipe message:
//   sendNotification(name, EventBody::of(event));
//   …
//   if (const auto* event = EventBody::in<InputTextEvent>(notification.body)) …
class EventBody : public stage::Object {
 public:
  explicit EventBody(const stage::Event& event) : event_(event.clone()) {}

  static stage::Value of(const stage::Event& event) { return stage::make<EventBody>(event); }
  // None when the body is no event of that class. It lives as long as the body.
  template <class T>
  static const T* in(const stage::Value& body) {
    const EventBody* carried = body.as<EventBody>();
    return carried ? dynamic_cast<const T*>(carried->event_.get()) : nullptr;
  }

  std::string toString() const override { return event_->toString(); }

 private:
  std::unique_ptr<stage::Event> event_;
};

}  // namespace common
