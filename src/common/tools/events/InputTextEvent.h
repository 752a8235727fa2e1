#pragma once

#include "common/tools/events/IInputText.h"
#include "stage/events/Event.h"
#include "stage/events/Ref.h"

namespace common {

// The keys that an input text wants of the on-screen keyboard.
struct KeyboardOptions {
  // True: the screen is not slid to keep the input above the keyboard.
  bool dontMoveView = false;
  bool showHide = true;
  bool showDelete = true;
  bool showEnter = true;
  std::string enterText = "enter";
};

// An input text was selected or deselected.
class InputTextEvent : public stage::Event {
 public:
  static constexpr const char* INPUT_TEXT_SELECTED = "InputTextEvent.InputTextSelected";
  static constexpr const char* INPUT_TEXT_DESELECTED = "InputTextEvent.InputTextDeselected";

  template <class Input>
  InputTextEvent(std::string_view type, Input* inputTextMC, bool bubbles = true, bool cancelable = true,
                 KeyboardOptions options = {})
      : Event(type, bubbles, cancelable),
        options_(std::move(options)),
        inputTextMC_(inputTextMC),
        alive_(inputTextMC) {}

  // None once the component has gone.
  IInputText* inputTextMC() const { return alive_ ? inputTextMC_ : nullptr; }
  const KeyboardOptions& options() const { return options_; }

  std::unique_ptr<stage::Event> clone() const override;
  std::string toString() const override;

 private:
  InputTextEvent(const InputTextEvent&) = default;

  KeyboardOptions options_;
  IInputText* inputTextMC_;
  stage::Weak<stage::Object> alive_;
};

}  // namespace common
