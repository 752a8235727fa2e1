#pragma once

#include "common/frame/ModuleRow.h"
#include "common/frame/QMLauncher.h"
#include "launcher/toolbar/ToolbarMainView.h"

namespace launcher {

// The root of the app. It shows the launcher's own screens, any module of the module table, and the toolbar
// above them; what comes next is decided by App1LauncherMediator.
class App1Launcher : public common::QMLauncher {
 public:
  static constexpr const char* NAME = "App1Launcher";

  static constexpr const char* REGISTER_TOOLBAR_MAIN_MEDIATOR = "App1Launcher.registerToolbarMainMediator";
  static constexpr const char* CLEAR_TOOLBAR_MAIN_MEDIATOR = "App1Launcher.clearToolbarMainMediator";
  static constexpr const char* CLEAR_CACHED_DATA = "App1Launcher.clearCachedData";
  static constexpr const char* CLEAR_CACHED_DATA_BUT_NOT_MENU_TRACKERS =
      "App1Launcher.clearCachedDataButNotMenuTrackers";
  static constexpr const char* SHOW_EXIT_EXERCISE_QUERY = "App1Launcher.showExitExerciseQuery";
  static constexpr const char* LOAD_APPROPRIATE_EXERCISE_MENU = "App1Launcher.loadAppropriateExerciseMenu";

  App1Launcher() : QMLauncher(NAME) {}

  // Also ends every popup and the keyboard.
  void createLoginView();
  // With a new toolbar.
  void createFreeLearningMenuView();
  // Of the category that BooksMenuVO holds.
  void createBooksMenuView();

  void loadModule(const common::ModuleRow& module);

  // None when no toolbar is shown.
  ToolbarMainView* toolbarMainView() const { return toolbarMainView_; }
  // Keeps the one that is shown.
  void createToolbarMainView();
  void clearToolbarMainView();

  // For the device's back key and the toolbar's back button.
  void handleNavigateBack() override;

 protected:
  void loadFonts() override;
  void setupFacade() override;
  void setupTrackingCodes() override;
  void loadFirstView() override { createLoginView(); }
  void handleOnInvoke(const stage::Value& record) override;

  void createHolders() override;
  void clearHolders() override;

 private:
  void leaveModule(const common::ModuleRow& module);
  void leaveView();

  stage::Ref<stage::Container> toolbarHolder_;
  stage::Ref<ToolbarMainView> toolbarMainView_;
};

}  // namespace launcher
