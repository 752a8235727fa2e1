#pragma once

#include <span>

#include "common/tools/objects/AvatarMainItemObject.h"
#include "stage/events/EventDispatcher.h"
#include "stage/net/BulkLoader.h"

namespace common {

// Brings the pictures of avatar items into DownloadedAssetsVO, under the items' mainSWFKey. A new load takes
// the place of the one before.
class AvatarAssetLoader : public stage::EventDispatcher {
 public:
  // All of them are there.
  static constexpr const char* ALL_ASSETS_LOADED = "AvatarAssetLoader.AllAssetsLoaded";
  // One can't be had.
  static constexpr const char* ASSETS_FAILED = "AvatarAssetLoader.AssetsFailed";

  void startLoad(std::vector<stage::Ref<AvatarMainItemObject>> requestedAvatarItemObjsAr);
  // Ends the load without an answer.
  void dispose();

 private:
  void onComplete();
  void onError(const stage::ErrorEvent& event);

  std::vector<stage::Ref<AvatarMainItemObject>> requestedAvatarItemObjsAr_;
  stage::Ref<stage::BulkLoader> loader_;
};

}  // namespace common
