#pragma once

#include "common/tools/files/DownloadObject.h"

namespace common {

// Brings files from the asset host into the device's cache, some at a time.
class AirFileDownloader : public stage::Object {
 public:
  static constexpr int MAX_ASYNC_DOWNLOADS = 10;

  // `onEnd` is called for each file that came or failed.
  AirFileDownloader(std::string appPath, const DownloadObject::End& onEnd)
      : appPath_(std::move(appPath)), onEnd_(onEnd) {}

  // It waits for start().
  void download(const stage::Ref<FileAsset>& asset);
  // Also goes on after a pause; what failed before it is then tried again.
  void start();
  void pauseAllCurrentDownloadObjects();

  bool isDone() const;
  // The part that is settled, by weight, 0 to 1.
  double progress() const;

 private:
  void onEnd(DownloadObject& download);

  std::string appPath_;
  DownloadObject::End onEnd_;
  std::vector<stage::Ref<DownloadObject>> downloadObjectsAr_;
  bool isPaused_ = false;
};

}  // namespace common
