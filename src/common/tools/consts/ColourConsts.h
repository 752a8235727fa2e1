/*
 * Gives one shared set of named colours as compile-time numbers, so that screens agree on a shade
 * without storing anything at run time.
 */
#pragma once

#include <cstdint>

namespace common {

// Colours as 0xRRGGBB.
struct ColourConsts {
  // The same value as BLACK but a separate name, so a change of the default leaves explicit black
  // alone.
  static constexpr std::uint32_t DEFAULT_COLOUR = 0x000000;
  static constexpr std::uint32_t BLACK = 0x000000;
  static constexpr std::uint32_t WHITE = 0xFFFFFF;
  static constexpr std::uint32_t CORRECT_COLOUR = 0x009900;
  static constexpr std::uint32_t INCORRECT_COLOUR = 0x990000;
  // Two digits per channel: red 0x00 is 0, green 0x65 is 101 and blue 0x99 is 153.
  static constexpr std::uint32_t CORRECT_ANSWER_BLUE = 0x006599;
  static constexpr std::uint32_t INPUT_TEXT_DEFAULT_COLOUR = 0xCCCCCC;
  static constexpr std::uint32_t USER_TEXT_DEFAULT_COLOUR = 0x0046AF;
  static constexpr std::uint32_t POPUP_BROWN = 0x4F2811;
  static constexpr std::uint32_t SPELLING_TOOLBAR_PIRATE_BROWN = 0x584416;
  static constexpr std::uint32_t APP1_MENU_BROWN = 0x6E5C4A;
  static constexpr std::uint32_t APP1_LOGIN_PROMPT_COLOUR = 0xC4B2A6;
  static constexpr std::uint32_t QUEST_BROWN = 0x4D2814;
  static constexpr std::uint32_t WARNING_RED = 0xBD2531;
  static constexpr std::uint32_t CS_LIST_SCROLL_BAR = 0xFDEDCE;
  static constexpr std::uint32_t TM_TASK_SCROLL_BAR = 0x7A5331;
  static constexpr std::uint32_t TM_EXERCISE_SCROLL_BAR = 0x89694A;
  static constexpr std::uint32_t SHOP_UI_GREY = 0x3E484F;
  static constexpr std::uint32_t ARCADE_UI_GREY = 0x575757;
  // No alpha byte stands in front; code that needs 0xAARRGGBB has to add one, which makes this
  // 0xFFFF9900 when opaque.
  static constexpr std::uint32_t ARCADE_UI_ORANGE = 0xFF9900;
  static constexpr std::uint32_t ARCADE_INSTRUCTION_GREY = 0x868686;
  static constexpr std::uint32_t ARCADE_NEW_RECORD_RED = 0xDD0000;
  static constexpr std::uint32_t KEYBOARD_ALT_TEXT = 0xFACA94;
  static constexpr std::uint32_t HYPERLINK_COLOUR = 0x0000EE;
  static constexpr std::uint32_t MASK_BRIGHT_GREEN = 0x00FF00;
  static constexpr std::uint32_t DEBUG_RED = 0xFF0000;
};

}  // namespace common
