/*
 * Works through a list of downloads with at most ten running at once. download() only queues, and
 * start() fills the free places in list order. An ending comes back through onEnd(), which tells
 * the owner and, unless paused, fills the place again.
 */
#include "common/tools/files/AirFileDownloader.h"

#include <algorithm>

namespace common {

using State = DownloadObject::State;

void AirFileDownloader::download(const stage::Ref<FileAsset>& asset) {
  downloadObjectsAr_.push_back(
      stage::make<DownloadObject>(asset, appPath_, DownloadObject::End(this, &AirFileDownloader::onEnd)));
}

void AirFileDownloader::start() {
  isPaused_ = false;
  auto running = std::count_if(downloadObjectsAr_.begin(), downloadObjectsAr_.end(),
                               [](const auto& each) { return each->state() == State::RUNNING; });
  for (const auto& each : downloadObjectsAr_) {
    if (running >= MAX_ASYNC_DOWNLOADS) return;
    // A failed file isn't WAITING, so it is tried again only after a pause has reset it.
    if (each->state() != State::WAITING) continue;
    each->start();
    ++running;
  }
}

void AirFileDownloader::pauseAllCurrentDownloadObjects() {
  isPaused_ = true;
  for (const auto& each : downloadObjectsAr_) each->reset();
}

void AirFileDownloader::onEnd(DownloadObject& download) {
  onEnd_(download);
  // Asked after the owner's callback, since that may have paused.
  if (!isPaused_) start();
}

bool AirFileDownloader::isDone() const {
  return std::all_of(downloadObjectsAr_.begin(), downloadObjectsAr_.end(),
                     [](const auto& each) { return each->isSettled(); });
}

double AirFileDownloader::progress() const {
  double settled = 0;
  double all = 0;
  for (const auto& each : downloadObjectsAr_) {
    all += each->asset().fileWeighting;
    if (each->isSettled()) settled += each->asset().fileWeighting;
  }
  // With weight 30 settled and 10 open this gives 30 / 40 = 0.75; an empty list gives 0, though
  // isDone() is then true.
  return all > 0 ? settled / all : 0;
}

}  // namespace common
