#pragma once

namespace common {

// The names by which screens are told apart. A screen carries its own; the lobby mediator chooses the
// screen's mediator by it.
struct ViewNamesConsts {
  static constexpr const char* LOGIN_MENU_VIEW = "LoginMenuView";
  static constexpr const char* TOOLBAR_MAIN_VIEW = "ToolbarMainView";
  static constexpr const char* FREE_LEARNING_VIEW = "FreeLearningView";
  static constexpr const char* BOOKS_MENU_VIEW = "BooksMenuView";
  static constexpr const char* SETTINGS_MENU_VIEW = "SettingsMenuView";
  static constexpr const char* EXERCISE_VIEW = "ExerciseView";
  static constexpr const char* EXERCISE_TOOLBAR_VIEW = "ExerciseToolbarView";
  static constexpr const char* EXERCISE_RESULTS_VIEW = "ExerciseResultsView";
  static constexpr const char* PRIZE_WHEEL_VIEW = "PrizeWheelView";
  static constexpr const char* TASK_MENU_VIEW = "TaskMenuView";
  static constexpr const char* COMPREHENSION_VIEW = "ComprehensionView";
  static constexpr const char* BOOK_VIEW = "BookView";
  static constexpr const char* SHOP_VIEW = "ShopView";
  static constexpr const char* CUSTOM_SPELLING_MAIN_MENU_VIEW = "CustomSpellingMainMenuView";
  static constexpr const char* CUSTOM_SPELLING_RESULTS_VIEW = "CustomSpellingResultsView";
  static constexpr const char* CUSTOM_SPELLING_EDIT_LIST_VIEW = "CustomSpellingEditListView";
  static constexpr const char* ARCADE_MAIN_MENU_VIEW = "ArcadeMainMenuView";
  static constexpr const char* ARCADE_GAME_VIEW = "ArcadeGameView";
  static constexpr const char* ARCADE_HIGH_SCORE_VIEW = "ArcadeHighScoreView";
  static constexpr const char* ARCADE_INSTRUCTIONS_VIEW = "ArcadeInstructionsView";
  static constexpr const char* ARCADE_SECRET_CODE_VIEW = "ArcadeSecretCodeView";
  static constexpr const char* ARCADE_LEVEL_SELECT_VIEW = "ArcadeLevelSelectView";
};

}  // namespace common
