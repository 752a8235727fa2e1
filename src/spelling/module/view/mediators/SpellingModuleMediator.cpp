/*
 * Connects the module view with loading, popups and the mediators of the exercise and its toolbar.
 * Loading notifications arrive in handleNotification() and become calls on the view, whose own
 * events are turned back into notifications. Quitting, cancelling and a failed list all end in
 * EXIT_MODULE.
 */
#include "spelling/module/view/mediators/SpellingModuleMediator.h"

#include "common/consts/PopupConsts.h"
#include "common/consts/ViewNamesConsts.h"
#include "spelling/module/SpellingModuleFacade.h"
#include "spelling/module/model/proxies/SpellingDataLoaderProxy.h"
#include "spelling/module/view/mediators/SpellingMediator.h"
#include "spelling/module/view/mediators/SpellingToolbarMediator.h"

namespace spelling {

using common::PopupConsts;
using F = SpellingModuleFacade;

SpellingModuleMediator::SpellingModuleMediator(const stage::Ref<SpellingModule>& module)
    : QMModuleMediator("SpellingModuleMediator", module, F::STARTUP_DATA_RECEIVED) {}

// Both listeners are in place before the base class goes on with the registration.
void SpellingModuleMediator::onRegister() {
  onLobbyEvent(SpellingModule::LOAD_EXERCISE_ASSETS, [this] { sendNotification(F::LOAD_EXERCISE_ASSETS); });
  onLobbyEvent(SpellingModule::REGISTER_EXERCISE_TOOLBAR_MEDIATOR,
               [this] { registerExerciseToolbarMediator(); });
  QMModuleMediator::onRegister();
}

std::vector<SpellingModuleMediator::Screen> SpellingModuleMediator::screens() const {
  return {screen<SpellingMediator>(common::ViewNamesConsts::EXERCISE_VIEW)};
}

// Called on the view's event, when curExerciseToolbarView() must already hold the toolbar. The
// launcher's toolbar is asked to hide before the mediator of the new one is made.
void SpellingModuleMediator::registerExerciseToolbarMediator() {
  sendNotification(F::HIDE_TOOLBAR_MAIN);
  replaceMediator(stage::make<SpellingToolbarMediator>(lobby<SpellingModule>()->curExerciseToolbarView()));
}

std::vector<std::string> SpellingModuleMediator::listNotificationInterests() const {
  std::vector<std::string> interests = QMModuleMediator::listNotificationInterests();
  // Each name here has its branch in handleNotification(); a new branch needs its name in this
  // list as well.
  interests.insert(interests.end(), {F::LOAD_ASSETS_PROGRESS, F::LOAD_ASSETS_SUCCESS, F::CANCEL_ASSET_LOADING,
                                     F::ALL_EXERCISE_ASSETS_HAVE_BEEN_RIPPED_AND_CREATED});
  return interests;
}

void SpellingModuleMediator::handleNotification(const mvc::Notification& notification) {
  auto* module = lobby<SpellingModule>();
  const std::string& name = notification.name;
  // The body is the loaded part as a number, so 0.5 means that half is done.
  if (name == F::LOAD_ASSETS_PROGRESS)
    return module->updateExerciseProgressLoader(notification.body.toNumber());
  if (name == F::LOAD_ASSETS_SUCCESS) return module->loadExercise();
  if (name == F::CANCEL_ASSET_LOADING) return abortListLoading();
  if (name == F::ALL_EXERCISE_ASSETS_HAVE_BEEN_RIPPED_AND_CREATED) return module->onExercisePicturesReady();
  QMModuleMediator::handleNotification(notification);
}

// The loader may not be registered, for instance before loading begins. The cast then gives null
// and nothing is done.
void SpellingModuleMediator::abortListLoading() {
  if (auto* loader =
          dynamic_cast<SpellingDataLoaderProxy*>(facade()->retrieveProxy(SpellingDataLoaderProxy::NAME)))
    loader->dispose();
}

// Leaving the module ends all loading.
void SpellingModuleMediator::onCancelAssetLoading() { sendNotification(F::EXIT_MODULE); }

// Only the quit question is answered here. The toolbar's mediator handles Yes to the timeout
// question, where the exercise goes on instead.
void SpellingModuleMediator::handlePopupYesClick(const std::string& popupText) {
  if (popupText == PopupConsts::QUIT_EXERCISE_QUERY) sendNotification(F::EXIT_MODULE);
}

// Without questions there is nothing to play, so confirming the error leaves the module.
void SpellingModuleMediator::handlePopupOkClick(const std::string& popupText) {
  if (popupText == PopupConsts::EXERCISE_MENU_LOAD_QUESTIONS_DATA_ERROR)
    return sendNotification(F::EXIT_MODULE);
  QMModuleMediator::handlePopupOkClick(popupText);
}

}  // namespace spelling
