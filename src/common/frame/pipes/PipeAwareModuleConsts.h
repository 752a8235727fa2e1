#pragma once

namespace common {

// The two pipes between the launcher and the module that it shows, and the messages that travel in them. The
// pipe tells the direction of a message, not its text.
struct PipeAwareModuleConsts {
  static constexpr const char* SHELL_TO_MODULE_PIPE = "PipeAwareModuleConsts.shellToModulePipe";
  static constexpr const char* MODULE_TO_SHELL_PIPE = "PipeAwareModuleConsts.moduleToShellPipe";

  // From the launcher to the module
  static constexpr const char* S2M_CLEAR_CUR_MODULE_DATA = "PipeAwareModuleConsts.s2m_clearCurModuleData";
  static constexpr const char* S2M_DEACTIVATE_MODULE = "PipeAwareModuleConsts.s2m_deactivateModule";
  static constexpr const char* S2M_REACTIVATE_MODULE = "PipeAwareModuleConsts.s2m_reactivateModule";
  static constexpr const char* S2M_CLEAR_ALL_PROXIES = "PipeAwareModuleConsts.s2m_clearAllProxies";
  static constexpr const char* S2M_SET_TO_ONLINE = "PipeAwareModuleConsts.s2m_setToOnline";
  static constexpr const char* S2M_SET_TO_OFFLINE = "PipeAwareModuleConsts.s2m_setToOffline";
  static constexpr const char* S2M_POPUP_YES_CLICK = "PipeAwareModuleConsts.s2m_popupYesClick";
  static constexpr const char* S2M_POPUP_NO_CLICK = "PipeAwareModuleConsts.s2m_popupNoClick";
  static constexpr const char* S2M_POPUP_OK_CLICK = "PipeAwareModuleConsts.s2m_popupOkClick";
  static constexpr const char* S2M_POPUP_CANCEL_CLICK = "PipeAwareModuleConsts.s2m_popupCancelClick";
  static constexpr const char* S2M_POPUP_OK_CLICK_LAST_AWARD =
      "PipeAwareModuleConsts.s2m_popupOkClickLastAward";
  static constexpr const char* S2M_KEYBOARD_OPENED = "PipeAwareModuleConsts.s2m_keyboardOpened";
  static constexpr const char* S2M_KEYBOARD_CLOSED = "PipeAwareModuleConsts.s2m_keyboardClosed";
  static constexpr const char* S2M_KEYBOARD_CLOSING = "PipeAwareModuleConsts.s2m_keyboardClosing";
  static constexpr const char* S2M_KEYBOARD_RECENTER_TEXT_CONTENT =
      "PipeAwareModuleConsts.s2m_keyboardRecenterTextContent";
  static constexpr const char* S2M_KEYBOARD_RETURN_PRESSED =
      "PipeAwareModuleConsts.s2m_keyboardReturnPressed";
  static constexpr const char* S2M_KEYBOARD_APPEND_CHARACTER =
      "PipeAwareModuleConsts.s2m_keyboardAppendCharacter";
  static constexpr const char* S2M_KEYBOARD_DELETE_CHARACTER =
      "PipeAwareModuleConsts.s2m_keyboardDeleteCharacter";
  // Retry on a popup; whoever holds a request sends it again
  static constexpr const char* S2M_RETRY_REQUEST = "PipeAwareModuleConsts.s2m_retryRequest";

  // Start data of the modules, from the launcher
  static constexpr const char* S2M_SPELLING_MODULE_SEND_STARTUP_DATA =
      "PipeAwareModuleConsts.s2m_spellingModuleSendStartupData";
  static constexpr const char* S2M_COMPRE_MODULE_SEND_STARTUP_DATA =
      "PipeAwareModuleConsts.s2m_compreModuleSendStartupData";
  static constexpr const char* S2M_EXERCISE_RESULTS_MODULE_SEND_STARTUP_DATA =
      "PipeAwareModuleConsts.s2m_exerciseResultsModuleSendStartupData";
  static constexpr const char* S2M_TASK_MODULE_SEND_STARTUP_DATA =
      "PipeAwareModuleConsts.s2m_taskModuleSendStartupData";
  static constexpr const char* S2M_PRIZE_WHEEL_MODULE_SEND_STARTUP_DATA =
      "PipeAwareModuleConsts.s2m_prizeWheelModuleSendStartupData";
  static constexpr const char* S2M_MINIGAME_MODULE_SEND_STARTUP_DATA =
      "PipeAwareModuleConsts.s2m_minigameModuleSendStartupData";
  static constexpr const char* S2M_ARCADE_MODULE_SEND_STARTUP_DATA =
      "PipeAwareModuleConsts.m2s_arcadeModuleSendStartupData";
  static constexpr const char* S2M_SEND_BOOK_MODULE_STARTUP_DATA =
      "PipeAwareModuleConsts.s2m_sendBookModuleStartupData";
  static constexpr const char* S2M_SEND_CUSTOM_SPELLING_STARTUP_DATA =
      "PipeAwareModuleConsts.s2m_sendCustomSpellingStartupData";
  static constexpr const char* S2M_SEND_SHOP_STARTUP_DATA = "PipeAwareModuleConsts.s2m_sendShopStartupData";

  // From the module to the launcher
  static constexpr const char* M2S_KEYBOARD_SHOW = "PipeAwareModuleConsts.m2s_keyboardShow";
  static constexpr const char* M2S_KEYBOARD_HIDE = "PipeAwareModuleConsts.m2s_keyboardHide";
  static constexpr const char* M2S_CLEAR_VIEWS_FROM_PARENT_LAUNCHER =
      "PipeAwareModuleConsts.m2s_clearViewsFromParentLauncher";
  static constexpr const char* M2S_SHOW_ALERT_POPUP = "PipeAwareModuleConsts.m2s_showAlertPopup";
  static constexpr const char* M2S_SHOW_ERROR_POPUP = "PipeAwareModuleConsts.m2s_showErrorPopup";
  static constexpr const char* M2S_SHOW_SUCCESS_POPUP = "PipeAwareModuleConsts.m2s_showSuccessPopup";
  static constexpr const char* M2S_SHOW_QUERY_POPUP = "PipeAwareModuleConsts.m2s_showQueryPopup";
  static constexpr const char* M2S_SHOW_TIP_POPUP = "PipeAwareModuleConsts.m2s_showTipPopup";
  static constexpr const char* M2S_SHOW_SAVING_POPUP = "PipeAwareModuleConsts.m2s_showSavingPopup";
  static constexpr const char* M2S_SHOW_MISSING_FILE_POPUP = "PipeAwareModuleConsts.m2s_showMissingFilePopup";
  static constexpr const char* M2S_HIDE_SAVING_POPUP = "PipeAwareModuleConsts.m2s_hideSavingPopup";
  static constexpr const char* M2S_SHOW_AWARD_SUCCESS_POPUP =
      "PipeAwareModuleConsts.m2s_showAwardSuccessPopup";
  static constexpr const char* M2S_USER_VO_UPDATED = "PipeAwareModuleConsts.m2s_userVoUpdated";
  static constexpr const char* M2S_SHOW_NO_CONNECTION_POPUP =
      "PipeAwareModuleConsts.m2s_showNoConnectionPopup";

  // Asking the launcher for something else
  static constexpr const char* M2S_HIDE_TOOLBAR_MAIN = "PipeAwareModuleConsts.m2s_hideToolbarMain";
  static constexpr const char* M2S_SHOW_TOOLBAR_MAIN = "PipeAwareModuleConsts.m2s_showToolbarMain";
  static constexpr const char* M2S_LOAD_EXERCISE_RESULTS_MODULE =
      "PipeAwareModuleConsts.m2s_loadExerciseResultsModule";
  static constexpr const char* M2S_LOAD_PRIZE_WHEEL_MODULE = "PipeAwareModuleConsts.m2s_loadPrizeWheelModule";
  static constexpr const char* M2S_LOAD_MINIGAME_MODULE = "PipeAwareModuleConsts.m2s_loadMinigameModule";
  static constexpr const char* M2S_REPEAT_EXERCISE = "PipeAwareModuleConsts.m2s_repeatExercise";
  static constexpr const char* M2S_LAUNCH_CUSTOM_SPELLING_GAME =
      "PipeAwareModuleConsts.m2s_launchCustomSpellingGame";
  // Body: how many tasks the student has to do
  static constexpr const char* M2S_INCOMPLETE_TASK_COUNT = "PipeAwareModuleConsts.m2s_incompleteTaskCount";
  static constexpr const char* M2S_LOAD_SPELLING_MODULE = "PipeAwareModuleConsts.ms2_loadSpellingModule";
  static constexpr const char* M2S_LOAD_COMPRE_MODULE = "PipeAwareModuleConsts.ms2_loadCompreModule";

  // Last message of a module that ends
  static constexpr const char* M2S_EXIT_SPELLING_MODULE = "PipeAwareModuleConsts.m2s_spellingModule";
  static constexpr const char* M2S_EXIT_COMPRE_MODULE = "PipeAwareModuleConsts.m2s_exitCompreModule";
  static constexpr const char* M2S_EXIT_EXERCISE_RESULTS_MODULE =
      "PipeAwareModuleConsts.m2s_exitExerciseResultsModule";
  static constexpr const char* M2S_EXIT_PRIZE_WHEEL_MODULE = "PipeAwareModuleConsts.m2s_exitPrizeWheelModule";
  static constexpr const char* M2S_EXIT_MINIGAME_MODULE = "PipeAwareModuleConsts.m2s_exitMinigameModule";
  static constexpr const char* M2S_EXIT_AN_ARCADE_MODULE = "PipeAwareModuleConsts.m2s_exitAnArcadeModule";
  static constexpr const char* M2S_EXIT_CUSTOM_SPELLING_MODULE =
      "PipeAwareModuleConsts.m2s_exitCustomSpellingModule";
  static constexpr const char* M2S_EXIT_SHOP_MODULE = "PipeAwareModuleConsts.m2s_exitShopModule";
  static constexpr const char* M2S_EXIT_TASK_MODULE = "PipeAwareModuleConsts.m2s_exitTaskModule";
  static constexpr const char* M2S_EXIT_BOOKS_MODULE = "PipeAwareModuleConsts.m2s_exitBooksModule";
};

}  // namespace common
