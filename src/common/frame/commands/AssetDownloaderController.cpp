#include "common/frame/commands/AssetDownloaderController.h"

#include "common/frame/QMFacade.h"
#include "common/records/TabletAssetCollectorProxy.h"

namespace common {

void AssetDownloaderController::execute(const mvc::Notification& notification) {
  const auto collector = facade()->obtainProxy<TabletAssetCollectorProxy>();
  if (notification.name == QMFacade::ADD_MULTIPLE_ASSETS_TO_LOAD_QUEUE)
    collector->addMultipleFileAssetsToQueue(notification.body);
  else if (notification.name == QMFacade::ADD_SINGLE_ASSET_TO_LOAD_QUEUE)
    collector->addToFileAssetQueue(notification.body.as<FileAsset>());
  else if (notification.name == QMFacade::START_ASSET_LOAD_QUEUE)
    collector->startLoad();
  else
    collector->dispose();
}

}  // namespace common
