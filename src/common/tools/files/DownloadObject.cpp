/*
 * Takes one file from the network into the cache and reports the outcome through end(). A sound is
 * read on the background thread, any other file is parsed as soon as it has arrived, and only then
 * is the file written, in the background. The transfer made by start() also marks the attempt:
 * reset() drops it, and a result that belongs to another one is ignored.
 */
#include "common/tools/files/DownloadObject.h"

#include "common/tools/consts/FileConsts.h"
#include "stage/files/Folder.h"
#include "stage/files/WholeFile.h"
#include "stage/library/ClipDocument.h"
#include "stage/sound/Samples.h"
#include "stage/time/Background.h"
#include "stage/time/Timers.h"

namespace common {

namespace {

constexpr int NOT_FOUND = 404;

}  // namespace

// What was fetched, on its way through the background thread.
struct DownloadObject::Arrival {
  std::string path;
  std::string bytes;
  bool isSound;
  bool isExamined = false;

  void examineAndWrite() {
    if (isSound) stage::Samples::read(bytes);
    // Set between reading and writing, so that onWritten() can tell a bad file from a failed
    // write.
    isExamined = true;
    stage::wholefile::write(path, bytes);
  }
};

DownloadObject::DownloadObject(const stage::Ref<FileAsset>& asset, std::string appPath, const End& onEnd)
    : asset_(asset), appPath_(std::move(appPath)), onEnd_(onEnd) {}

bool DownloadObject::isSettled() const {
  const bool isUnknown = state_ == State::MISSING && urlStream_->status() == NOT_FOUND;
  // Relies on the order of State: the failures come after COMPLETE.
  return state_ == State::COMPLETE || (isUnknown && asset_->mayBeMissing) ||
         (state_ > State::COMPLETE && asset_->isOptional());
}

void DownloadObject::start() {
  state_ = State::RUNNING;
  // Made before the path check, as isSettled() asks it for its status once the state is MISSING.
  urlStream_ = stage::make<stage::Transfer>();
  if (!asset_->hasSafePath()) {
    // Put off, so that the owner isn't called back while AirFileDownloader::start() still walks
    // its list.
    stage::Timers::instance().callLater(
        0, {urlStream_, [this] { end(State::MISSING, "This is no name for a file."); }});
    return;
  }
  urlStream_->bindTo(this);
  urlStream_->addEventListener(stage::Event::COMPLETE, this, &DownloadObject::onTransferComplete);
  urlStream_->addEventListener(stage::ErrorEvent::IO_ERROR, this, &DownloadObject::onTransferError);
  urlStream_->load({.url = asset_->remoteURL, .isDownload = true});
}

void DownloadObject::reset() {
  if (isSettled()) return;
  if (urlStream_) urlStream_->close();
  urlStream_ = nullptr;
  state_ = State::WAITING;
}

void DownloadObject::onTransferError(const stage::ErrorEvent& event) {
  // A status means that the host answered: 404 or 500 gives MISSING, 0 gives NO_REPLY.
  end(urlStream_->status() ? State::MISSING : State::NO_REPLY, event.text());
}

void DownloadObject::onTransferComplete() {
  const bool isSound = asset_->fileType == FileConsts::MP3;
  const auto arrival = std::make_shared<Arrival>(Arrival{
      stage::Folder(appPath_).resolve(asset_->folder + asset_->fileName), urlStream_->data(), isSound});
  try {
    if (!isSound) stage::make<stage::ClipDocument>(arrival->bytes);
  } catch (const std::runtime_error& fault) {
    return end(State::BLOCKED, fault.what());
  }
  const auto onDone = [self = stage::Weak<DownloadObject>(this), attempt = urlStream_,
                       arrival](const std::string& error) {
    // After reset() or a new start() the transfers differ, and the late result is dropped.
    if (self && self->urlStream_ == attempt) self->onWritten(*arrival, error);
  };
  stage::Background::instance().run([arrival] { arrival->examineAndWrite(); }, onDone);
}

void DownloadObject::onWritten(Arrival& arrival, const std::string& error) {
  if (!arrival.isExamined) return end(State::BLOCKED, error);
  // The file is good but couldn't be written, so it still counts as complete. The bytes must be in
  // place before end(), which derives localVersionExists from them.
  if (!error.empty()) asset_->bytes = std::move(arrival.bytes);
  end(State::COMPLETE, error);
}

void DownloadObject::end(State state, const std::string& error) {
  state_ = state;
  error_ = error;
  asset_->localVersionExists = state == State::COMPLETE && asset_->bytes.empty();
  onEnd_(*this);
}

}  // namespace common
