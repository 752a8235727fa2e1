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
    if (!entry.number || !entry.listener.holds()) {
      listeners->untidy = true;
      continue;
    }
    if (entry.inCapture == inCapture && entry.listener == listener) return;
  }
  tidy(*listeners);
  listeners->entries.push_back({listener, ++lastNumber, inCapture});
}

void EventDispatcher::removeEventListener(std::string_view type, const Listener& listener, bool inCapture) {
  Listeners* listeners = find(internedName(type));
  if (!listeners) return;
  for (Entry& entry : listeners->entries) {
    if (entry.number && entry.inCapture == inCapture && entry.listener == listener) {
      entry.number = 0;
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
    if (entry.number && entry.listener.holds()) return true;
  return false;
}

bool EventDispatcher::dispatchEvent(Event& event) {
  if (event.target_) {
    const std::unique_ptr<Event> again = event.clone();
    return dispatchEvent(*again);
  }
  event.target_ = this;
  const std::uint64_t newest = lastNumber;

  // Dropped objects keep their memory until the turn is over, so plain pointers are safe on the way.
  EventDispatcher* usual[USUAL_DEPTH];
  std::vector<EventDispatcher*> deep;
  std::size_t length = 0;
  for (EventDispatcher* next = this; next; next = next->parentDispatcher()) {
    if (length < USUAL_DEPTH) {
      usual[length] = next;
    } else {
      if (deep.empty()) deep.assign(usual, usual + USUAL_DEPTH);
      deep.push_back(next);
    }
    ++length;
  }
  EventDispatcher* const* path = deep.empty() ? usual : deep.data();

  for (std::size_t i = length; i-- > 0 && !event.stopped_;) path[i]->call(event, true, newest);
  const std::size_t heard = event.bubbles_ ? length : 1;
  for (std::size_t i = 0; i < heard && !event.stopped_; ++i) path[i]->call(event, false, newest);
  return !event.prevented_;
}

EventDispatcher::Listeners* EventDispatcher::find(const std::string* type) const {
  for (const auto& listeners : listeners_)
    if (listeners->type == type) return listeners.get();
  return nullptr;
}

void EventDispatcher::call(Event& event, bool inCapture, std::uint64_t newest) {
  if (listeners_.empty()) return;
  Listeners* listeners = find(event.type_);
  if (!listeners) return;
  event.currentTarget_ = this;
  ++listeners->running;
  const std::size_t count = listeners->entries.size();
  for (std::size_t i = 0; i < count && !event.stoppedAtOnce_; ++i) {
    const Entry& entry = listeners->entries[i];
    if (!entry.number || entry.number > newest || entry.inCapture != inCapture) continue;
    try {
      entry.listener(event);
    } catch (...) {
      reportCaught(event.type());
    }
  }
  --listeners->running;
  tidy(*listeners);
}

void EventDispatcher::tidy(Listeners& listeners) {
  if (listeners.running || !listeners.untidy) return;
  std::erase_if(listeners.entries,
                [](const Entry& entry) { return entry.number == 0 || !entry.listener.holds(); });
  listeners.untidy = false;
}

}  // namespace stage
