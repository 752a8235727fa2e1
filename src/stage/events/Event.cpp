#include "stage/events/Event.h"

#include <unordered_set>

namespace stage {

namespace {

struct NameHash {
  using is_transparent = void;
  std::size_t operator()(std::string_view name) const { return std::hash<std::string_view>()(name); }
};

}  // namespace

const std::string* internedName(std::string_view name) {
  static auto* names = new std::unordered_set<std::string, NameHash, std::equal_to<>>;
  static std::pair<const char*, const std::string*> last;
  if (last.second && last.first == name.data() && *last.second == name) return last.second;
  auto found = names->find(name);
  if (found == names->end()) found = names->emplace(name).first;
  last = {name.data(), &*found};
  return &*found;
}

Event::Event(std::string_view type, bool bubbles, bool cancelable)
    : type_(internedName(type)), bubbles_(bubbles), cancelable_(cancelable) {}

Event::Event(const Event& other)
    : type_(other.type_), bubbles_(other.bubbles_), cancelable_(other.cancelable_) {}

std::unique_ptr<Event> Event::clone() const { return std::unique_ptr<Event>(new Event(*this)); }

std::string Event::toString() const {
  return "[Event type=\"" + type() + "\" bubbles=" + (bubbles_ ? "true" : "false") +
         " cancelable=" + (cancelable_ ? "true" : "false") + "]";
}

}  // namespace stage
