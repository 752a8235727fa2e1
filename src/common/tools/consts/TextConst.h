#pragma once

namespace common {

// Font sizes in points of the design space, and the texts that text components agree on.
struct TextConst {
  static constexpr int FONT_SIZE_120 = 120;
  static constexpr int FONT_SIZE_80 = 80;
  static constexpr int FONT_SIZE_68 = 68;
  static constexpr int FONT_SIZE_60 = 60;
  static constexpr int FONT_SIZE_50 = 50;
  static constexpr int FONT_SIZE_45 = 45;
  static constexpr int FONT_SIZE_40 = 40;
  static constexpr int FONT_SIZE_38 = 38;
  static constexpr int FONT_SIZE_36 = 36;
  static constexpr int FONT_SIZE_35 = 35;
  static constexpr int FONT_SIZE_32 = 32;
  static constexpr int FONT_SIZE_30 = 30;
  static constexpr int FONT_SIZE_28 = 28;
  static constexpr int FONT_SIZE_26 = 26;
  static constexpr int FONT_SIZE_25 = 25;
  static constexpr int FONT_SIZE_24 = 24;
  static constexpr int FONT_SIZE_23 = 23;
  static constexpr int FONT_SIZE_22 = 22;
  static constexpr int FONT_SIZE_20 = 20;
  static constexpr int FONT_SIZE_18 = 18;
  static constexpr int FONT_SIZE_16 = 16;
  static constexpr int FONT_SIZE_15 = 15;
  static constexpr int FONT_SIZE_14 = 14;
  static constexpr int FONT_SIZE_12 = 12;
  static constexpr int FONT_SIZE_10 = 10;
  static constexpr int FONT_SIZE_8 = 8;
  static constexpr int FONT_SIZE_6 = 6;
  static constexpr int FONT_SIZE_DEFAULT = 20;
  static constexpr int DEFAULT_LETTER_SPACING = 0;
  static constexpr const char* DEFAULT_TEXT_SELECTION = "???";
  static constexpr const char* POPUP_BUTTON_PRESSED = "popupButtonPressed";
};

}  // namespace common
