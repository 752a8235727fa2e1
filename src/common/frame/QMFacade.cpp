#include "common/frame/QMFacade.h"

#include "common/frame/commands/AccomplishmentController.h"
#include "common/frame/commands/AssetDownloaderController.h"
#include "common/frame/commands/ClearAllProxiesController.h"
#include "common/frame/commands/CreditsAndPointsController.h"
#include "common/frame/commands/DeactivateReactivateController.h"
#include "common/frame/commands/ErrorReportSenderController.h"
#include "common/frame/commands/ExerciseAnalyticsController.h"
#include "common/frame/commands/ExternalInterfaceController.h"
#include "common/frame/commands/RetryRequestController.h"
#include "common/frame/commands/UserDataController.h"
#include "common/tools/QMLogger.h"

namespace common {

void QMFacade::initializeController() {
  registerCommand<ErrorReportSenderController>(SEND_ERROR_REPORT);
  registerCommand<RetryRequestController>(RETRY_REQUEST);
  registerCommand<ClearAllProxiesController>(CLEAR_ALL_PROXIES);
  registerCommand<DeactivateReactivateController>(DEACTIVATE_APP);
  registerCommand<DeactivateReactivateController>(REACTIVATE_APP);
  registerCommand<AccomplishmentController>(SEND_ACCOMPLISHMENT_DATA);
  registerCommand<ExternalInterfaceController>(MAKE_EXTERNAL_INTERFACE_CALL);
  registerCommand<ExternalInterfaceController>(MAKE_FLASH_BRIDGE_EXTERNAL_INTERFACE_CALL);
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

void QMFacade::startup(const stage::Ref<stage::Object>& lobby) {
  if (startup_.empty()) return QMLogger::error(QMError("You need to override startup()"));
  sendNotification(startup_, lobby);
}

}  // namespace common
