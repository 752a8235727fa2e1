#include "stage/events/EventDispatcher.h"

#include "stage/events/ErrorHook.h"

namespace stage {

namespace {

// Counts the listeners ever added, so that an event passes over those added after it set out.
std::uint64_t lastNumber = 0;

constexpr std::size_t USUAL_DEPTH = 32;

}  // namespace

EventDispatcher::~EventDispatcher() = default;

void EventDispatcher::addEventListener(std::string_view type, const Listener& listener, bool inCapture) {
  if (!listener) return;
  const std::string* name = internedName(type);
  Listeners* listeners = find(name);
  if (!listeners) {
    listeners_.push_back(std::make_unique<Listeners>(Listeners{name, {}}));
    listeners = listeners_.back().get();
  }
  for (Entry& entry : listeners->entries) {
    if (entry.number == REMOVED || !entry.listener.holds()) {
      listeners->untidy = true;
      continue;
    }
    if (entry.inCapture == inCapture && entry.listener == listener) return;
  }
  tidy(*listeners);
  listeners->entries.push_back({listener, ++lastNumber, inCapture});
  listeners->inCapture |= inCapture;
}

void EventDispatcher::removeEventListener(std::string_view type, const Listener& listener, bool inCapture) {
  Listeners* listeners = find(internedName(type));
  if (!listeners) return;
  for (Entry& entry : listeners->entries) {
    if (entry.number != REMOVED && entry.inCapture == inCapture && entry.listener == listener) {
      entry.number = REMOVED;
      listeners->untidy = true;
      break;
    }
  }
  tidy(*listeners);
}

bool EventDispatcher::hasEventListener(std::string_view type) const {
  const Listeners* listeners = find(internedName(type));
  if (!listeners) return false;
  for (const Entry& entry : listeners->entries)
    if (entry.number != REMOVED && entry.listener.holds()) return true;
  return false;
}

bool EventDispatcher::dispatchEvent(Event& event) {
  if (event.target_) {
    const std::unique_ptr<Event> again = event.clone();
    return dispatchEvent(*again);
  }
  event.target_ = this;
  const std::uint64_t newest = lastNumber;

  // Only those who listen stand on the way. Dropped objects keep their memory until the turn is over, so
  // plain pointers are safe there.
  Stop usual[USUAL_DEPTH];
  std::vector<Stop> deep;
  std::size_t length = 0;
  bool inCapture = false;
  for (EventDispatcher* next = this; next; next = event.bubbles_ ? next->parentDispatcher() : nullptr) {
    Listeners* listeners = next->find(event.type_);
    if (!listeners || listeners->entries.empty()) continue;
    inCapture |= listeners->inCapture;
    if (length == USUAL_DEPTH) deep.assign(usual, usual + USUAL_DEPTH);
    if (length < USUAL_DEPTH)
      usual[length] = {next, listeners};
    else
      deep.push_back({next, listeners});
    ++length;
  }
  const Stop* path = deep.empty() ? usual : deep.data();

  if (inCapture)
    for (std::size_t i = length; i-- > 0 && !event.stopped_;) call(event, path[i], true, newest);
  for (std::size_t i = 0; i < length && !event.stopped_; ++i) call(event, path[i], false, newest);
  return !event.prevented_;
}

EventDispatcher::Listeners* EventDispatcher::find(const std::string* type) const {
  for (const auto& listeners : listeners_)
    if (listeners->type == type) return listeners.get();
  return nullptr;
}

void EventDispatcher::call(Event& event, const Stop& stop, bool inCapture, std::uint64_t newest) {
  Listeners& listeners = *stop.listeners;
  event.currentTarget_ = stop.dispatcher;
  ++listeners.running;
  const std::size_t count = listeners.entries.size();
  for (std::size_t i = 0; i < count && !event.stoppedAtOnce_; ++i) {
    // A listener that adds others may move the entries; a call looks at its own no more once it runs.
    const Entry& entry = listeners.entries[i];
    if (entry.number > newest || entry.inCapture != inCapture) continue;
    try {
      entry.listener(event);
    } catch (...) {
      reportCaught(event.type());
    }
  }
  --listeners.running;
  tidy(listeners);
}

void EventDispatcher::tidy(Listeners& listeners) {
  if (listeners.running || !listeners.untidy) return;
  std::erase_if(listeners.entries,
                [](const Entry& entry) { return entry.number == REMOVED || !entry.listener.holds(); });
  listeners.untidy = false;
}

}  // namespace stage
