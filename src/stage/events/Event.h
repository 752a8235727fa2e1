#pragma once

#include <memory>
#include <string>
#include <string_view>

namespace stage {

class EventDispatcher;

// What a dispatcher tells its listeners. Events live on the sender's stack; a listener that wants to keep one
// takes a clone(). An event that is sent a second time travels as a clone with a new target.
class Event {
 public:
  static constexpr std::string_view ADDED_TO_STAGE = "addedToStage";
  static constexpr std::string_view ENTER_FRAME = "enterFrame";
  static constexpr std::string_view COMPLETE = "complete";
  static constexpr std::string_view SOUND_COMPLETE = "soundComplete";

  explicit Event(std::string_view type, bool bubbles = false, bool cancelable = false);
  virtual ~Event() = default;

  virtual std::unique_ptr<Event> clone() const;
  // The class name and the fields, as in [Event type="…" bubbles=true cancelable=false].
  virtual std::string toString() const;

  const std::string& type() const { return *type_; }
  bool bubbles() const { return bubbles_; }
  bool cancelable() const { return cancelable_; }
  EventDispatcher* target() const { return target_; }
  EventDispatcher* currentTarget() const { return currentTarget_; }

  void preventDefault() { prevented_ = prevented_ || cancelable_; }
  bool isDefaultPrevented() const { return prevented_; }
  // No object above this one hears the event; the rest of this object's listeners still do.
  void stopPropagation() { stopped_ = true; }
  // No further listener hears the event, on this object or above.
  void stopImmediatePropagation() { stopped_ = stoppedAtOnce_ = true; }

 protected:
  // A copy starts its journey anew: without target, not stopped, not prevented.
  Event(const Event& other);
  Event& operator=(const Event&) = delete;

 private:
  friend class EventDispatcher;

  const std::string* type_;
  bool bubbles_;
  bool cancelable_;
  bool prevented_ = false;
  bool stopped_ = false;
  bool stoppedAtOnce_ = false;
  EventDispatcher* target_ = nullptr;
  EventDispatcher* currentTarget_ = nullptr;
};

// The one copy of a type name; equal names give the same address.
const std::string* internedName(std::string_view name);

}  // namespace stage
