#pragma once

#include "common/records/requests/QMProxy.h"
#include "common/tools/files/AirFileDownloader.h"
#include "stage/net/BulkLoader.h"
#include "stage/net/LoadErrorEvent.h"

namespace common {

// Brings a queue of files into memory, where DownloadedAssetsVO holds them: first those into the cache that
// it lacks, then all of them out of the cache. When that is done, or can't be, it disposes of itself; the
// next queue gets a new collector.
class TabletAssetCollectorProxy : public QMProxy {
 public:
  static constexpr const char* NAME = "TabletAssetCollectorProxy";

  explicit TabletAssetCollectorProxy(std::string coreKey) : QMProxy(NAME, std::move(coreKey)) {}

  void addMultipleFileAssetsToQueue(const stage::Value& fileAssets);
  void addToFileAssetQueue(const stage::Ref<FileAsset>& fileAsset);
  // Begins anew when it is under way, with what was added since.
  void startLoad();

  void pause() override;
  void dispose() override;

 protected:
  // After a pause, what failed before is tried again.
  void start() override;

 private:
  void checkCache();
  bool lacksOnlyOptionalFiles() const;
  void onDownloadEnd(DownloadObject& download);
  void handleDownloadError(const DownloadObject& download);
  void reportFullCache(const DownloadObject& download);
  void loadIntoMemory();
  void onLoadComplete();
  void onLoadError(const stage::LoadErrorEvent& event);
  void giveUp();
  void endWork();

  std::vector<stage::Ref<FileAsset>> fileAssetsAr_;
  // One of them while it works.
  stage::Ref<AirFileDownloader> downloader_;
  stage::Ref<stage::BulkLoader> bloader_;
  bool reportedFullCache_ = false;
  bool hasDamagedFile_ = false;
};

}  // namespace common
