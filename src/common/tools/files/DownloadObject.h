#pragma once

#include "common/tools/objects/FileAsset.h"
#include "stage/net/Transfer.h"

namespace common {

// The way of one file into the cache: it is fetched, examined and then written, so that the cache never holds
// a part of a file, or something else in its place. On a full disk the file stays in memory.
class DownloadObject : public stage::Object {
 public:
  enum class State {
    WAITING,
    RUNNING,
    COMPLETE,
    // The line broke, or nobody answered.
    NO_REPLY,
    // The host doesn't give it.
    MISSING,
    // Something else came, as from a filter or a login page.
    BLOCKED,
  };
  using End = stage::Callback<DownloadObject&>;

  // `onEnd` is called once after each start(), never inside it.
  DownloadObject(const stage::Ref<FileAsset>& asset, std::string appPath, const End& onEnd);

  FileAsset& asset() const { return *asset_; }
  State state() const { return state_; }
  // Why it failed or, for one that is complete, why the cache doesn't keep it.
  const std::string& error() const { return error_; }
  // Nothing more is to be done for it.
  bool isSettled() const;

  void start();
  // Back to the beginning, unless it is settled. What still comes from before is thrown away.
  void reset();

 private:
  struct Arrival;

  void onTransferComplete();
  void onTransferError(const stage::ErrorEvent& event);
  void onWritten(Arrival& arrival, const std::string& error);
  void end(State state, const std::string& error = {});

  stage::Ref<FileAsset> asset_;
  std::string appPath_;
  End onEnd_;
  State state_ = State::WAITING;
  std::string error_;
  // Of the present attempt.
  stage::Ref<stage::Transfer> urlStream_;
};

}  // namespace common
