#pragma once

#include "stage/events/Event.h"

namespace stage {

// A key went down, is held down, or went up. Sent at the stage, whatever is shown there.
class KeyboardEvent : public Event {
 public:
  static constexpr std::string_view KEY_DOWN = "keyDown";
  static constexpr std::string_view KEY_UP = "keyUp";

  KeyboardEvent(std::string_view type, int keyCode, char32_t character, bool isRepetition = false)
      : Event(type, true, true), keyCode_(keyCode), character_(character), isRepetition_(isRepetition) {}

  std::unique_ptr<Event> clone() const override { return std::unique_ptr<Event>(new KeyboardEvent(*this)); }
  // See Keys; 0 for text that no key typed.
  int keyCode() const { return keyCode_; }
  // What the key types, with layout, Shift, Caps Lock and dead keys applied; 0 when it types nothing.
  char32_t character() const { return character_; }
  // The key has been held since an earlier KEY_DOWN.
  bool isRepetition() const { return isRepetition_; }

 private:
  KeyboardEvent(const KeyboardEvent&) = default;

  int keyCode_;
  char32_t character_;
  bool isRepetition_;
};

}  // namespace stage
