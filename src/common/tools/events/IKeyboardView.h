#pragma once

namespace common {

// Marks the on-screen keyboard: a press on it does not leave the input text that one types into.
class IKeyboardView {
 protected:
  virtual ~IKeyboardView() = default;
};

}  // namespace common
