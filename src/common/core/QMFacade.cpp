/*
 * Ties the notifications that the programs share to the commands that carry them out. A subclass
 * calls initializeController() from its own override and then adds its commands, as the books
 * module does with STARTUP. Its startup() has to be overridden too, since the one here starts
 * nothing.
 */
#include "common/core/QMFacade.h"

#include "common/specialcontroller/AccomplishmentController.h"
#include "common/specialcontroller/AssetDownloaderController.h"
#include "common/specialcontroller/ClearAllProxiesController.h"
#include "common/specialcontroller/CreditsAndPointsController.h"
#include "common/specialcontroller/DeactivateReactivateController.h"
#include "common/specialcontroller/ErrorReportSenderController.h"
#include "common/specialcontroller/ExerciseAnalyticsController.h"
#include "common/specialcontroller/RetryRequestController.h"
#include "common/specialcontroller/UserDataController.h"
#include "common/tools/QMLogger.h"

namespace common {

void QMFacade::initializeController() {
  registerCommand<ErrorReportSenderController>(SEND_ERROR_REPORT);
  registerCommand<RetryRequestController>(RETRY_REQUEST);
  registerCommand<ClearAllProxiesController>(CLEAR_ALL_PROXIES);
  // Several names may share one command class, as here and for the credits, the user data and the
  // asset queue. Each name needs its own line all the same: a name without one runs no command.
  registerCommand<DeactivateReactivateController>(DEACTIVATE_APP);
  registerCommand<DeactivateReactivateController>(REACTIVATE_APP);
  registerCommand<AccomplishmentController>(SEND_ACCOMPLISHMENT_DATA);
  registerCommand<CreditsAndPointsController>(INCREMENT_CREDITS_DISPLAY);
  registerCommand<CreditsAndPointsController>(DECREMENT_CREDITS_DISPLAY);
  registerCommand<CreditsAndPointsController>(INCREMENT_POINTS_DISPLAY);
  registerCommand<CreditsAndPointsController>(SPEND_CREDITS);
  registerCommand<UserDataController>(REQUEST_USER_DATA);
  registerCommand<UserDataController>(SAVE_USER_DATA);
  registerCommand<AssetDownloaderController>(ADD_MULTIPLE_ASSETS_TO_LOAD_QUEUE);
  registerCommand<AssetDownloaderController>(ADD_SINGLE_ASSET_TO_LOAD_QUEUE);
  registerCommand<AssetDownloaderController>(START_ASSET_LOAD_QUEUE);
  registerCommand<AssetDownloaderController>(CANCEL_ASSET_LOADING);
  registerCommand<ExerciseAnalyticsController>(SEND_EXERCISE_ANALYTICS_EVENT);
}

void QMFacade::startup(const stage::Ref<stage::Object>&) {
  // Reached when a subclass has no startup() of its own. It logs the error and returns, so the
  // program runs on without having been started.
  QMLogger::error(QMError("You need to override startup()"));
}

}  // namespace common
