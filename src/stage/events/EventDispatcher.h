#pragma once

#include <memory>
#include <string_view>
#include <vector>

#include "stage/events/Callback.h"
#include "stage/events/Event.h"
#include "stage/events/Object.h"
#include "stage/events/Ref.h"

namespace stage {

// Sends events to listeners, and up through its parents. Listeners are called in the order in which they were
// added; the same operation of the same object counts once for a type. A listener never keeps its owner alive
// and ends with it. Listeners may be added and removed, and the dispatcher itself dropped, while an event is
// on its way.
class EventDispatcher : public Object {
 public:
  using Listener = Callback<Event&>;

  // `inCapture` listeners hear the event first, on its way from the top down to the target.
  virtual void addEventListener(std::string_view type, const Listener& listener, bool inCapture = false);
  virtual void removeEventListener(std::string_view type, const Listener& listener, bool inCapture = false);
  bool hasEventListener(std::string_view type) const;

  template <class Owner, class Operation>
  void addEventListener(std::string_view type, Owner* owner, Operation operation, bool inCapture = false) {
    addEventListener(type, Listener(owner, operation), inCapture);
  }
  template <class Owner, class Operation>
  void removeEventListener(std::string_view type, Owner* owner, Operation operation, bool inCapture = false) {
    removeEventListener(type, Listener(owner, operation), inCapture);
  }

  // Returns when all listeners have run; false when one of them prevented the default.
  bool dispatchEvent(Event& event);
  bool dispatchEvent(Event&& event) { return dispatchEvent(event); }

 protected:
  // Where a bubbling event goes next.
  virtual EventDispatcher* parentDispatcher() const { return nullptr; }

  ~EventDispatcher() override;

 private:
  static constexpr std::uint64_t REMOVED = ~0ull;
  struct Entry {
    Listener listener;
    std::uint64_t number;  // REMOVED, or in the order of adding
    bool inCapture;
  };
  struct Listeners {
    const std::string* type;
    std::vector<Entry> entries;
    // Whether one of them ever listened in capture.
    bool inCapture = false;
    int running = 0;
    bool untidy = false;
  };

  // An object on an event's way that has listeners for it.
  struct Stop {
    EventDispatcher* dispatcher;
    Listeners* listeners;
  };

  Listeners* find(const std::string* type) const;
  static void call(Event& event, const Stop& stop, bool inCapture, std::uint64_t newest);
  static void tidy(Listeners& listeners);

  std::vector<std::unique_ptr<Listeners>> listeners_;
};

}  // namespace stage
