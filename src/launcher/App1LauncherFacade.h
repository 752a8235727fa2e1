#pragma once

#include "common/frame/QMLauncherFacade.h"

namespace launcher {

// The launcher's core: its notifications and the commands behind them. The body of a notification stands
// behind its name or above it; the others have none.
class App1LauncherFacade : public common::QMLauncherFacade {
 public:
  static constexpr const char* FACADE_KEY = "App1LauncherFacade.App1Launcher";

  static constexpr const char* STARTUP = "App1LauncherFacade.startup";  // the App1Launcher
  static constexpr const char* LOAD_MIN_APP_VERSION_NUM = "App1LauncherFacade.loadMinAppVersionNum";
  static constexpr const char* MIN_APP_VERSION_MET = "App1LauncherFacade.minAppVersionMet";
  static constexpr const char* LOAD_AUTHENTICITY_TOKEN = "App1LauncherFacade.loadAuthenticityToken";
  static constexpr const char* LOAD_AUTHENTICITY_TOKEN_SUCCESSFUL =
      "App1LauncherFacade.loadAuthenticityTokenSuccessful";
  static constexpr const char* LOGIN_USER = "App1LauncherFacade.loginUser";  // {userName, password}
  static constexpr const char* LOGIN_USER_SUCCESSFUL = "App1LauncherFacade.loginUserSuccessful";
  static constexpr const char* LOGOUT_USER = "App1LauncherFacade.logoutUser";
  // Also sent when the server has not been asked.
  static constexpr const char* LOGOUT_USER_SUCCESSFUL = "App1LauncherFacade.logoutUserSuccessful";
  // False keeps the places that modules remember
  static constexpr const char* CLEAR_CACHED_DATA = "App1LauncherFacade.clearCachedData";
  static constexpr const char* CLEAR_CACHED_DATA_AND_ALL_PROXIES =
      "App1LauncherFacade.clearCachedDataAndAllProxies";
  static constexpr const char* CLEAR_TOOLBAR_MAIN_MEDIATOR = "App1LauncherFacade.clearToolbarMainMediator";
  static constexpr const char* MAIN_TOOLBAR_BACK = "App1LauncherFacade.MainToolbarBack";
  static constexpr const char* TOOLBAR_MAIN_SHOW = "App1LauncherFacade.toolbarMainShow";
  static constexpr const char* TOOLBAR_MAIN_HIDE = "App1LauncherFacade.toolbarMainHide";
  static constexpr const char* SETTINGS_MENU_DROPDOWN_HIDE = "App1LauncherFacade.settingsMenuDropdownHide";
  // A MenuSpellingListObject
  static constexpr const char* MENU_SPELLING_LIST_LOADED = "App1LauncherFacade.MenuSpellingListLoaded";
  static constexpr const char* LAUNCH_BRAINTIDE_AU_APP = "App1LauncherFacade.launchBraintideAuApp";
  // The year title of the tapped island
  static constexpr const char* LAUNCH_GLIMMERLEX_APP = "App1LauncherFacade.launchGlimmerlexApp";

  // Screens of the launcher
  static constexpr const char* LOAD_LOGIN_MENU = "App1LauncherFacade.loadLoginMenu";
  static constexpr const char* LOAD_FREE_LEARNING_MENU = "App1LauncherFacade.loadFreeLearningMenu";
  static constexpr const char* LOAD_BOOKS_MENU = "App1LauncherFacade.loadBooksMenu";
  // The menu from which the exercise that was played last came
  static constexpr const char* LOAD_APPROPRIATE_EXERCISE_MENU =
      "App1LauncherFacade.loadAppropriateExerciseMenu";

  // Modules; see common::ModuleTable
  static constexpr const char* LOAD_SPELLING_MODULE = "App1LauncherFacade.loadSpellingModule";
  static constexpr const char* LOAD_COMPRE_MODULE = "App1LauncherFacade.loadCompreModule";
  static constexpr const char* LOAD_TASK_MODULE = "App1LauncherFacade.loadTaskModule";
  static constexpr const char* LOAD_EXERCISE_RESULTS_MODULE = "App1LauncherFacade.loadExerciseResultsModule";
  static constexpr const char* LOAD_PRIZE_WHEEL_MODULE = "App1LauncherFacade.loadPrizeWheelModule";
  static constexpr const char* LOAD_MINIGAME_MODULE = "App1LauncherFacade.loadMinigameModule";
  static constexpr const char* LOAD_BOOKS_MODULE = "App1LauncherFacade.loadBooksModule";
  static constexpr const char* LOAD_CUSTOM_SPELLING_MODULE = "App1LauncherFacade.loadCustomSpellingModule";
  static constexpr const char* LOAD_SHOP_MODULE = "App1LauncherFacade.loadShopModule";
  static constexpr const char* LOAD_SHEEP_BOUNCE_MODULE = "App1LauncherFacade.loadSheepBounceModule";
  static constexpr const char* LOAD_PENPEN_MODULE = "App1LauncherFacade.loadPenpenModule";
  static constexpr const char* LOAD_BLOCK_STACK_MODULE = "App1LauncherFacade.loadBlockStackModule";
  static constexpr const char* LOAD_TURTLE_KNOCK_MODULE = "App1LauncherFacade.loadTurtleKnockModule";
  static constexpr const char* LOAD_KOALA_LAUNCH_MODULE = "App1LauncherFacade.loadKoalaLaunchModule";

  // Asks for the start data of the module that has been added:
  // "App1LauncherFacade.shopModuleSendStartupData".
  static std::string sendStartupData(std::string_view lobbyName);

  using QMLauncherFacade::QMLauncherFacade;

 protected:
  void initializeController() override;
};

}  // namespace launcher
