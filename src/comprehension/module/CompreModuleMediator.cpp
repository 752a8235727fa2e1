/*
 * Translates notifications into calls on the module, mainly to open, update and close its popups.
 * It also handles the ways out: cancelled loading disposes of the proxies that make requests, and
 * a confirmed quit asks for the module's exit. Start data passes through here on its way to the
 * base class.
 */
#include "comprehension/module/CompreModuleMediator.h"

#include "common/records/ErrorVO.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/records/questions/CompreModuleVO.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "comprehension/exercise/CompreMediator.h"
#include "comprehension/module/CompreModuleFacade.h"
#include "comprehension/proxies/CompreRecordProxy.h"
#include "comprehension/proxies/QuestionDataLoaderProxy.h"
#include "comprehension/proxies/QuestionMarkProxy.h"

namespace comprehension {

using F = CompreModuleFacade;

CompreModuleMediator::CompreModuleMediator(const stage::Ref<CompreModule>& module)
    : QMModuleMediator("CompreModuleMediator", module, F::STARTUP_DATA_RECEIVED) {
  // The module is fetched anew for each notification, not kept by the handlers.
  on(F::COMPRE_LOAD_EXERCISE_PROGRESS, [this](const stage::Value& progress) {
    lobby<CompreModule>()->updateExerciseProgressLoader(progress.toNumber());
  });
  on(F::HIDE_EXERCISE_PROGRESS_POPUP, [this] { lobby<CompreModule>()->clearComprehensionProgressPopup(); });
  on(F::SHOW_MARKING_QUESTION_SPINNER, [this] { lobby<CompreModule>()->showMarkingQuestionPopup(); });
  on(F::HIDE_MARKING_QUESTION_SPINNER, [this] { lobby<CompreModule>()->hideMarkingQuestionPopup(); });
  on(F::CANCEL_ASSET_LOADING, [this] { abortRequests(); });
  // Only a yes to this question leads to the exit.
  onYes(common::PopupConsts::QUIT_EXERCISE_QUERY, [this] { sendNotification(F::EXIT_MODULE); });
}

std::vector<CompreModuleMediator::Screen> CompreModuleMediator::screens() const {
  return {screen<CompreMediator>(common::ViewNamesConsts::COMPREHENSION_VIEW)};
}

// The resource ID is taken from the shared exercise record, not from the start data, and is in
// place before the base class goes on with the startup.
void CompreModuleMediator::onStartupDataReceived(const stage::Value& startData) {
  common::CompreModuleVO::getInstance().resourceID =
      common::SharedMasterExerciseVO::getInstance().compreResourceID;
  QMModuleMediator::onStartupDataReceived(startData);
}

// The proxies are disposed of by name, so another proxy that makes requests has to be added to
// this list.
void CompreModuleMediator::abortRequests() {
  common::QMProxy::disposeOf(
      *facade(), {QuestionMarkProxy::NAME, CompreRecordProxy::NAME, QuestionDataLoaderProxy::NAME});
}

// Leaving the module ends all loading.
void CompreModuleMediator::onCancelAssetLoading() { sendNotification(F::EXIT_MODULE); }

// When ErrorVO counts the text as that of a file popup, the cancel is not passed to the base
// class; for other popups it is.
void CompreModuleMediator::handlePopupCancelClick(const std::string& popupText) {
  // Who would rather leave cancels the loading.
  if (!common::ErrorVO::getInstance().isFilePopup(popupText))
    QMModuleMediator::handlePopupCancelClick(popupText);
}

}  // namespace comprehension
