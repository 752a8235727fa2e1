/*
 * Steers the module from loading to play and out again. Events of the module view become
 * notifications, and loading notifications become calls on the view. Once the toolbar exists, its
 * mediator is registered here, and popup answers that end the exercise all lead to EXIT_MODULE.
 */
#include "spelling/module/SpellingModuleMediator.h"

#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "spelling/games/SpellingMediator.h"
#include "spelling/module/SpellingModuleFacade.h"
#include "spelling/proxies/SpellingDataLoaderProxy.h"
#include "spelling/toolbars/SpellingToolbarMediator.h"

namespace spelling {

using common::PopupConsts;
using F = SpellingModuleFacade;

SpellingModuleMediator::SpellingModuleMediator(const stage::Ref<SpellingModule>& module)
    : QMModuleMediator("SpellingModuleMediator", module, F::STARTUP_DATA_RECEIVED) {
  onLobbyEvent(SpellingModule::LOAD_EXERCISE_ASSETS, [this] { sendNotification(F::LOAD_EXERCISE_ASSETS); });
  onLobbyEvent(SpellingModule::REGISTER_EXERCISE_TOOLBAR_MEDIATOR,
               [this] { registerExerciseToolbarMediator(); });
  // Raises the same popup as a list that fails to load, so its OK button leaves the module by the
  // handler below.
  onLobbyEvent(SpellingModule::EXERCISE_IS_MISSING, [this] {
    sendNotification(F::SHOW_ERROR_POPUP, PopupConsts::EXERCISE_MENU_LOAD_QUESTIONS_DATA_ERROR);
  });
  on(F::LOAD_ASSETS_PROGRESS, [this](const stage::Value& progress) {
    lobby<SpellingModule>()->updateExerciseProgressLoader(progress.toNumber());
  });
  on(F::LOAD_ASSETS_SUCCESS, [this] { lobby<SpellingModule>()->loadExercise(); });
  // Ends just the request for the word list; leaving the module is the work of
  // onCancelAssetLoading().
  on(F::CANCEL_ASSET_LOADING, [this] { abortListLoading(); });
  on(F::ALL_EXERCISE_ASSETS_HAVE_BEEN_RIPPED_AND_CREATED,
     [this] { lobby<SpellingModule>()->onExercisePicturesReady(); });
  onYes(PopupConsts::QUIT_EXERCISE_QUERY, [this] { sendNotification(F::EXIT_MODULE); });
  onOk(PopupConsts::EXERCISE_MENU_LOAD_QUESTIONS_DATA_ERROR, [this] { sendNotification(F::EXIT_MODULE); });
}

std::vector<SpellingModuleMediator::Screen> SpellingModuleMediator::screens() const {
  return {screen<SpellingMediator>(common::ViewNamesConsts::EXERCISE_VIEW)};
}

// The view must have created its toolbar before it sends the event that leads here, since the
// mediator is built around curExerciseToolbarView().
void SpellingModuleMediator::registerExerciseToolbarMediator() {
  sendNotification(F::HIDE_TOOLBAR_MAIN);
  replaceMediator(stage::make<SpellingToolbarMediator>(lobby<SpellingModule>()->curExerciseToolbarView()));
}

void SpellingModuleMediator::abortListLoading() {
  common::QMProxy::disposeOf(*facade(), {SpellingDataLoaderProxy::NAME});
}

// Leaving the module ends all loading.
void SpellingModuleMediator::onCancelAssetLoading() { sendNotification(F::EXIT_MODULE); }

}  // namespace spelling
