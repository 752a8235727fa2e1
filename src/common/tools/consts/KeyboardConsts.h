#pragma once

#include <string_view>

namespace common {

// The on-screen keyboard: its measures, the labels of its return key and what can be typed.
struct KeyboardConsts {
  // Seconds
  static constexpr double KEYBOARD_TWEEN_SPEED = 0.5;
  // In the design space
  static constexpr int KEYBOARD_HEIGHT = 352;

  static constexpr const char* RETURN_LABEL_CHECK = "Check";
  static constexpr const char* RETURN_LABEL_ENTER = "Enter";
  static constexpr const char* RETURN_LABEL_LOGIN = "Login";
  static constexpr const char* RETURN_LABEL_MARK = "Mark";

  static bool isReturnLabelAllowed(std::string_view label);
  // True for one character that is a letter, a digit, one of 28 marks or the space.
  static bool canCharacterBeAppended(std::string_view character);
};

}  // namespace common
