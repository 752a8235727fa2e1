#include "common/widgets/avatar/AvatarAssetLoader.h"

#include "common/records/DownloadedAssetsVO.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/QMRequestConsts.h"
#include "common/widgets/avatar/AvatarLooksVO.h"
#include "stage/events/ErrorEvent.h"

namespace common {

void AvatarAssetLoader::startLoad(std::vector<stage::Ref<AvatarMainItemObject>> requestedAvatarItemObjsAr) {
  dispose();
  requestedAvatarItemObjsAr_ = std::move(requestedAvatarItemObjsAr);
  loader_ = stage::make<stage::BulkLoader>();
  for (const auto& item : requestedAvatarItemObjsAr_)
    loader_->add(QMRequestConsts::getAVATAR_MAIN_ASSET(item->mainSWFURL()), item->mainSWFKey(),
                 stage::BulkLoader::Kind::MOVIE);
  loader_->addEventListener(stage::Event::COMPLETE, this, &AvatarAssetLoader::onComplete);
  loader_->addEventListener(stage::ErrorEvent::IO_ERROR, this, &AvatarAssetLoader::onError);
  loader_->start();
}

void AvatarAssetLoader::dispose() {
  requestedAvatarItemObjsAr_.clear();
  if (loader_) std::exchange(loader_, nullptr)->clear();
}

void AvatarAssetLoader::onComplete() {
  for (const auto& item : requestedAvatarItemObjsAr_) {
    const std::string key = item->mainSWFKey();
    DownloadedAssetsVO::getInstance().addSwfObject(key, loader_->movie(key));
    AvatarLooksVO::getInstance().pictures[key] = loader_->movie(key);
  }
  dispose();
  dispatchEvent(stage::Event(ALL_ASSETS_LOADED));
}

void AvatarAssetLoader::onError(const stage::ErrorEvent& event) {
  QMLogger::debug("Error loading assets: " + event.text());
  dispose();
  dispatchEvent(stage::Event(ASSETS_FAILED));
}

}  // namespace common
