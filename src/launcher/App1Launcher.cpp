/*
 * Switches the root of the app between its own views and the modules, and keeps the toolbar in
 * step. A switch may first send a lobby event that clears cached data, then changes view or module
 * and toolbar. Going back starts in handleNavigateBack, which follows the row of the open module
 * or, with none open, the name of the current view. The toolbar is added to toolbarHolder_, so
 * createHolders has to run before it is shown.
 */
#include "launcher/App1Launcher.h"

#include "common/frame/ModuleTable.h"
#include "common/records/FlashVarsVO.h"
#include "common/tools/QMLogger.h"
#include "common/tools/QMTracker.h"
#include "common/tools/consts/TrackingAPIKEYConsts.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "common/widgets/text/App1Fonts.h"
#include "launcher/App1LauncherFacade.h"
#include "launcher/LoadingView.h"
#include "launcher/login/LoginMenuView.h"
#include "launcher/menu/FreeLearningMenuView.h"
#include "launcher/shelf/BooksMenuView.h"

namespace launcher {

using common::ModuleRow;
using common::QMLogger;
using common::ViewNamesConsts;

void App1Launcher::loadFonts() {
  QMLauncher::loadFonts();
  // Made only for what its constructor does; the object itself is gone at the end of the line.
  common::App1Fonts();
}

void App1Launcher::setupFacade() { startCore<App1LauncherFacade>(App1LauncherFacade::FACADE_KEY); }

void App1Launcher::setupTrackingCodes() {
  const common::FlashVarsVO& device = common::FlashVarsVO::getInstance();
  if (device.isIOS()) common::QMTracker::init(common::TrackingAPIKEYConsts::retrieveQM_iOS_TrackingCode());
  if (device.isAndroid())
    common::QMTracker::init(common::TrackingAPIKEYConsts::retrieveQM_Android_TrackingCode());
}

void App1Launcher::createHolders() {
  QMLauncher::createHolders();
  toolbarHolder_ = createHolder();
  // The keyboard's holder stays above the toolbar's, so an open keyboard is not covered by it.
  placeBelow(toolbarHolder_, keyboardHolder);
}

void App1Launcher::clearHolders() {
  clearSingleHolder(toolbarHolder_);
  QMLauncher::clearHolders();
}

void App1Launcher::createLoginView() {
  sendLobbyEvent(CLEAR_CACHED_DATA);
  // Has to come before createHolders, which replaces toolbarHolder_: the toolbar must be removed
  // from the holder it was added to. On the first start there is neither, and the null check skips
  // the removal.
  clearToolbarMainView();
  createHolders();
  createCurView(stage::make<LoginMenuView>());
}

void App1Launcher::createFreeLearningMenuView() {
  sendLobbyEvent(CLEAR_CACHED_DATA);
  createCurView(stage::make<FreeLearningMenuView>());
  createToolbarMainView();
}

void App1Launcher::createBooksMenuView() {
  sendLobbyEvent(CLEAR_CACHED_DATA_BUT_NOT_MENU_TRACKERS);
  createCurView(stage::make<BooksMenuView>());
  createToolbarMainView();
}

void App1Launcher::loadModule(const ModuleRow& module) {
  if (module.clearsCachedData) sendLobbyEvent(CLEAR_CACHED_DATA_BUT_NOT_MENU_TRACKERS);
  // A row that asks for neither leaves the toolbar as it is.
  if (module.toolbar == ModuleRow::Toolbar::REMOVED) clearToolbarMainView();
  if (module.toolbar == ModuleRow::Toolbar::SHOWN) createToolbarMainView();
  // A row with subjects counts as an exercise. It gets the loading view only when no view is there
  // to be seen meanwhile.
  const bool isExercise = !module.subjects.empty();
  if (isExercise && !curView()) createCurView(stage::make<LoadingView>());
  createModule(module.create());
}

void App1Launcher::createToolbarMainView() {
  if (toolbarMainView_) return;
  toolbarMainView_ = stage::make<ToolbarMainView>();
  toolbarHolder_->addChild(toolbarMainView_);
  // Sent last, so that whoever handles it already finds the toolbar through toolbarMainView().
  sendLobbyEvent(REGISTER_TOOLBAR_MAIN_MEDIATOR);
}

void App1Launcher::clearToolbarMainView() {
  sendLobbyEvent(CLEAR_TOOLBAR_MAIN_MEDIATOR);
  // The member is emptied before the removal, so toolbarMainView() gives none from here on, while
  // the local reference keeps the toolbar alive until it is taken off.
  const stage::Ref<ToolbarMainView> toolbar = std::exchange(toolbarMainView_, nullptr);
  if (toolbar) toolbarHolder_->removeChild(toolbar);
}

void App1Launcher::handleNavigateBack() {
  if (!curModule()) return leaveView();
  // A module without a row in the table stays open.
  if (const ModuleRow* module = common::ModuleTable::getInstance().find(curModule()->lobbyName()))
    leaveModule(*module);
}

void App1Launcher::leaveModule(const ModuleRow& module) {
  // The order sets the priority: a lock beats a question, and a question beats the row's way back.
  // An empty text means there is nothing to show.
  const std::string locked = module.lock ? module.lock() : "";
  if (!locked.empty()) return showAlertPopup(locked);
  const std::string question = module.question ? module.question(*curModule()) : "";
  if (!question.empty()) return showQueryPopup(question);
  switch (module.back) {
    case ModuleRow::Back::ASK_TO_LEAVE:
      // Work that is already saved goes straight to the menu; otherwise the user is asked first.
      return sendLobbyEvent(module.isSaved(*curModule()) ? LOAD_APPROPRIATE_EXERCISE_MENU
                                                         : SHOW_EXIT_EXERCISE_QUERY);
    case ModuleRow::Back::EXERCISE_MENU: return sendLobbyEvent(LOAD_APPROPRIATE_EXERCISE_MENU);
    case ModuleRow::Back::LEARNING_MENU: return createFreeLearningMenuView();
  }
}

void App1Launcher::leaveView() {
  const std::string_view view = curView() ? curView()->viewName() : "";
  // The learning menu hears of the toolbar's button by itself.
  if (view == ViewNamesConsts::FREE_LEARNING_VIEW) return;
  if (view == ViewNamesConsts::BOOKS_MENU_VIEW) return createFreeLearningMenuView();
  QMLauncher::handleNavigateBack();
}

void App1Launcher::handleOnInvoke(const stage::Value& record) {
  const std::string& userName = record.get("userName").text();
  // A name with a line break would spread over several lines of the log, so it is not written.
  if (userName.find_first_of("\r\n") == std::string::npos) QMLogger::debug("onInvoke - " + userName);
}

}  // namespace launcher
