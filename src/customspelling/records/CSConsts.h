#pragma once

namespace customspelling {

// Limits and measures of the student's own lists. Sizes are in design units.
struct CSConsts {
  static constexpr const char* UNTITLED_LIST = "Untitled List";
  static constexpr int MAX_LIST_NAME_CHARS = 20;
  static constexpr const char* SHARE_RESULTS_PROMPT = "name@example.com";
  static constexpr int MIN_WORDS_PER_LIST = 3;
  static constexpr int MAX_WORDS_PER_LIST = 24;
  static constexpr int MAX_EMAILS_TO_PERSIST = 4;

  static constexpr int UNSCALED_BIG_GAME_ICON_W = 124;
  static constexpr int UNSCALED_BIG_GAME_ICON_H = 124;
  static constexpr int UNSCALED_SMALL_GAME_ICON_W = 60;
  static constexpr int UNSCALED_RESULT_LABEL_W = 308;
  static constexpr int UNSCALED_RESULT_LABEL_H = 75;
  static constexpr int UNSCALED_LEFT_MARGIN = 30;
  static constexpr int UNSCALED_RIGHT_MARGIN = 30;
  static constexpr int UNSCALED_BTN_X_BUFFER = 10;
  static constexpr int NUM_OF_GAME_GRID_COLS = 5;
};

}  // namespace customspelling
