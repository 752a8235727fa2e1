/*
 * Takes a queue of files through two stages: download into the device's cache, then loading from
 * there into memory. startLoad() finds out which files the cache has and gives the rest to the
 * downloader; each finished download comes back to onDownloadEnd(), which moves on to
 * loadIntoMemory() after the last one. onLoadComplete() then hands the sounds and movies to
 * DownloadedAssetsVO and reports success. The queue outlives the change of stage, while endWork()
 * drops the worker of the stage before. Success, a damaged file and a download error that ends the
 * queue all lead to dispose().
 */
#include "common/records/TabletAssetCollectorProxy.h"

#include "common/records/DownloadedAssetsVO.h"
#include "common/records/ErrorVO.h"
#include "common/records/FlashVarsVO.h"
#include "common/tools/ArrayTool.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/FileConsts.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/QMNotifications.h"
#include "stage/files/Folder.h"

namespace common {

void TabletAssetCollectorProxy::addMultipleFileAssetsToQueue(const stage::Value& fileAssets) {
  for (const stage::Value& each : fileAssets.items()) {
    if (auto* fileAsset = each.as<FileAsset>())
      addToFileAssetQueue(fileAsset);
    else
      QMLogger::warning("Tried to add an element that is not a FileAsset");
  }
}

void TabletAssetCollectorProxy::addToFileAssetQueue(const stage::Ref<FileAsset>& fileAsset) {
  // Null is dropped here, which is why the loops over the queue use their entries unchecked.
  if (fileAsset) fileAssetsAr_.push_back(fileAsset);
}

void TabletAssetCollectorProxy::startLoad() {
  if (fileAssetsAr_.empty()) return;
  // Drops the worker of a run under way and its mark of a damaged file, but keeps the queue.
  endWork();
  checkCache();
  downloader_ =
      stage::make<AirFileDownloader>(FlashVarsVO::getInstance().appPath(),
                                     DownloadObject::End(this, &TabletAssetCollectorProxy::onDownloadEnd));
  for (const auto& fileAsset : fileAssetsAr_)
    if (!fileAsset->localVersionExists) downloader_->download(fileAsset);
  // If the cache has every file, no download ends and so none would call loadIntoMemory(); it is
  // called from here instead.
  downloader_->isDone() ? loadIntoMemory() : start();
}

// Marks each queued file as present or missing. A folder is listed once, however many of the files
// lie in it.
void TabletAssetCollectorProxy::checkCache() {
  const stage::Folder cache(FlashVarsVO::getInstance().appPath());
  std::map<std::string, std::vector<std::string>> contents;
  for (const auto& fileAsset : fileAssetsAr_) {
    // Reset first, as the asset may still carry the answer of an earlier run; a file without a
    // safe path thus counts as missing.
    fileAsset->localVersionExists = false;
    if (!fileAsset->hasSafePath()) continue;
    const std::string path = fileAsset->folder + fileAsset->fileName;
    // For "a/b/c.mp3" the name starts at 4, which gives the folder "a/b/" and the name "c.mp3".
    // Without a slash, npos + 1 wraps to 0: the folder is empty and the whole path is the name.
    const std::size_t nameStart = path.rfind('/') + 1;
    const auto [content, isNew] = contents.try_emplace(path.substr(0, nameStart));
    if (isNew) content->second = cache.list(content->first);
    // A binary search, so it relies on the folder's list being sorted.
    fileAsset->localVersionExists =
        ArrayTool::checkForMatchViaBinarySearch(content->second, path.substr(nameStart));
  }
}

void TabletAssetCollectorProxy::pause() {
  if (downloader_) downloader_->pauseAllCurrentDownloadObjects();
  if (bloader_) bloader_->pauseAll();
}

void TabletAssetCollectorProxy::start() {
  if (bloader_) bloader_->resumeAll();
  if (!downloader_) return;
  if (isConnectedToInternet()) return downloader_->start();
  // Nobody is asked for a connection because of what may be missing.
  lacksOnlyOptionalFiles() ? loadIntoMemory() : handleNoInternetConnection();
}

bool TabletAssetCollectorProxy::lacksOnlyOptionalFiles() const {
  return std::all_of(fileAssetsAr_.begin(), fileAssetsAr_.end(),
                     [](const auto& each) { return each->localVersionExists || each->isOptional(); });
}

void TabletAssetCollectorProxy::onDownloadEnd(DownloadObject& download) {
  if (download.state() != DownloadObject::State::COMPLETE) handleDownloadError(download);
  if (!download.asset().bytes.empty()) reportFullCache(download);
  // handleDownloadError() may have disposed of the collector, which leaves downloader_ null. A
  // download that is not settled counts neither as progress nor as done.
  if (!downloader_ || !download.isSettled()) return;
  sendNotification(QMNotifications::LOAD_ASSETS_PROGRESS, downloader_->progress());
  // Checked again, since a listener to the progress may have called dispose() or startLoad() in
  // the meantime.
  if (downloader_ && downloader_->isDone()) loadIntoMemory();
}

void TabletAssetCollectorProxy::handleDownloadError(const DownloadObject& download) {
  const FileAsset& fileAsset = download.asset();
  if (download.state() == DownloadObject::State::NO_REPLY && fileAsset.notifyUserIfIError)
    return handleNoReply();

  const bool isBlocked = download.state() == DownloadObject::State::BLOCKED;
  QMLogger::error(QMError((isBlocked ? "TabletAsset - File appears to be BLOCKED! - "
                                     : "TabletAsset - Error saving remote file to local storage - ") +
                          fileAsset.missingFileShortURL),
                  stage::Record{{"remoteURL", fileAsset.remoteURL},
                                {isBlocked ? "localURL" : "localFile", fileAsset.localURL},
                                {"info", download.error()}});
  // A settled failure is only logged: no popup, and the queue goes on without the file.
  if (download.isSettled()) return;
  if (fileAsset.notifyUserIfIError) {
    // The other downloads stop while the popup is up; start() takes them up again.
    pause();
    ErrorVO& error = ErrorVO::getInstance();
    error.errorRemoteURLToNavigateTo = fileAsset.remoteURL;
    error.setShortErrorURL(fileAsset.missingFileShortURL);
    sendNotification(QMNotifications::SHOW_MISSING_FILE_POPUP,
                     isBlocked ? error.blockedFilePopupMsg() : error.missingFilePopupMsg());
  }
  if (fileAsset.blowAwayQueueIfIError) dispose();
}

// Once, for the next files have no room either.
void TabletAssetCollectorProxy::reportFullCache(const DownloadObject& download) {
  // exchange() sets the flag and returns its old value, so only the first call gets past.
  // endWork() leaves the flag alone, so a restart with startLoad() does not report again.
  if (std::exchange(reportedFullCache_, true)) return;
  QMLogger::error(QMError("TabletAsset - Error saving remote file to local storage"),
                  stage::Record{{"localFile", download.asset().localURL}, {"info", download.error()}});
}

void TabletAssetCollectorProxy::loadIntoMemory() {
  QMLogger::info("All files have been downloaded, ready to begin loading into memory");
  endWork();
  bloader_ = stage::make<stage::BulkLoader>();
  using Kind = stage::BulkLoader::Kind;
  for (const auto& fileAsset : fileAssetsAr_) {
    const Kind kind = fileAsset->fileType == FileConsts::MP3 ? Kind::SOUND : Kind::MOVIE;
    // A file that is neither in the cache nor held as bytes is left out, so the rest still load.
    // exchange() empties the asset's bytes, so that it does not hold on to them after the
    // hand-over.
    if (fileAsset->localVersionExists || !fileAsset->bytes.empty())
      bloader_->addBytes(std::exchange(fileAsset->bytes, {}), fileAsset->localURL, fileAsset->key, kind);
  }
  bloader_->addEventListener(stage::Event::COMPLETE, this, &TabletAssetCollectorProxy::onLoadComplete);
  bloader_->addEventListener(stage::ErrorEvent::IO_ERROR, this, &TabletAssetCollectorProxy::onLoadError);
  bloader_->start();
}

void TabletAssetCollectorProxy::onLoadComplete() {
  // One damaged file fails the whole queue: nothing reaches DownloadedAssetsVO, not even what
  // loaded well.
  if (hasDamagedFile_) return giveUp();
  DownloadedAssetsVO& loaded = DownloadedAssetsVO::getInstance();
  for (const auto& fileAsset : fileAssetsAr_) {
    const std::string& key = fileAsset->key;
    if (const auto sound = bloader_->sound(key)) loaded.addSoundObject(key, sound);
    if (const auto swf = bloader_->movie(key)) loaded.addSwfObject(key, swf);
  }
  // First, since whoever hears of it may begin a new queue.
  dispose();
  sendNotification(QMNotifications::LOAD_ASSETS_SUCCESS);
}

// The others go on, so that the next attempt downloads all that are damaged.
void TabletAssetCollectorProxy::onLoadError(const stage::LoadErrorEvent& event) {
  QMLogger::error(QMError("TabletAsset - Error loading local file into memory"),
                  stage::Record{{"url", event.address()}, {"info", event.text()}});
  hasDamagedFile_ = true;
  // Goes through the whole queue without stopping at the first match, since two entries may share
  // an address.
  for (const auto& fileAsset : fileAssetsAr_) {
    if (fileAsset->localURL != event.address()) continue;
    stage::Folder(FlashVarsVO::getInstance().appPath()).remove(fileAsset->folder + fileAsset->fileName);
    // The failed entry has to leave the loader before start() sets it going again for the rest;
    // its completion then ends in giveUp().
    bloader_->remove(fileAsset->key);
  }
  bloader_->start();
}

void TabletAssetCollectorProxy::giveUp() {
  dispose();
  sendNotification(QMNotifications::SHOW_ERROR_POPUP, PopupConsts::ASSET_LOAD_FROM_LOCAL_STORAGE_ERROR);
}

void TabletAssetCollectorProxy::endWork() {
  // Pauses while the pointers are still set; after the next two lines pause() would have nothing
  // to stop.
  pause();
  downloader_ = nullptr;
  bloader_ = nullptr;
  hasDamagedFile_ = false;
}

void TabletAssetCollectorProxy::dispose() {
  endWork();
  fileAssetsAr_.clear();
  QMProxy::dispose();
}

}  // namespace common
