#pragma once

#include <array>

namespace common {

// What the avatar can wear and do.
struct AvatarConsts {
  // Item types
  static constexpr const char* COLOURS = "colours";
  static constexpr const char* FACES = "faces";
  static constexpr const char* HEADWEAR = "headwear";
  static constexpr const char* TOPS = "tops";
  static constexpr const char* BOTTOMS = "bottoms";
  static constexpr const char* SUITS = "suits";

  // Items with a meaning of their own
  static constexpr const char* CLASSIC_GREEN = "classic_green";
  static constexpr const char* PLEASANT = "pleasant";
  static constexpr const char* NO_HEADWEAR = "no_headwear";
  static constexpr const char* NO_TOP = "no_top";
  static constexpr const char* NO_BOTTOM = "no_bottom";
  static constexpr const char* NO_SUIT = "no_suit";

  // Poses
  static constexpr const char* WAVING_FRAME = "waving";
  static constexpr const char* BOOK_FRAME = "book";
  static constexpr const char* ACTION_FRAME = "action";
  static constexpr const char* THINKING_FRAME = "thinking";
  static constexpr const char* CONTROLLER_FRAME = "controller";

  static constexpr std::array ALLOWED_ITEM_TYPES_AR = {COLOURS, FACES, HEADWEAR, TOPS, BOTTOMS, SUITS};
  static constexpr std::array REGULAR_CLOTHES_TYPES_AR = {HEADWEAR, TOPS, BOTTOMS};
  static constexpr std::array CANT_CLEAR_TYPES_AR = {COLOURS, FACES};
  static constexpr std::array OLD_NO_ITEM_PLACEHOLDERS = {NO_TOP, NO_BOTTOM, NO_SUIT};
  static constexpr std::array FRAME_NAMES_AR = {WAVING_FRAME, BOOK_FRAME, ACTION_FRAME, THINKING_FRAME,
                                                CONTROLLER_FRAME};
};

}  // namespace common
