#pragma once

#include <string>

#include "stage/events/Object.h"

namespace common {

// One file that lies on the asset host, is kept in the device's cache and is loaded from there. Made by
// QMFileAssetGenerator.
class FileAsset : public stage::Object {
 public:
  // Where the loaded file is found in DownloadedAssetsVO.
  std::string key;
  // FileConsts::MP3 or SWF
  std::string fileType;
  std::string fileGroup;
  // The same on the host and in the cache; ends in a slash.
  std::string folder;
  // May begin with a folder below that one.
  std::string fileName;
  std::string remoteURL;
  std::string localURL;
  std::string missingFileShortURL;
  int fileWeighting = 0;

  // The cache holds it.
  bool localVersionExists = false;
  // The file itself when it came but the cache could not keep it.
  std::string bytes;

  // What follows when it can't be had: a popup, or the end of everything that was to be loaded with it. With
  // neither, the others are loaded without it.
  bool notifyUserIfIError = true;
  bool blowAwayQueueIfIError = false;
  bool isOptional() const { return !notifyUserIfIError && !blowAwayQueueIfIError; }
  // Where the host says that it has none, the others are loaded without it.
  bool mayBeMissing = false;

  // False when a name from the server's data would lead to another place than the file's own, or there is
  // none.
  bool hasSafePath() const { return !folder.empty() && isSafePath(folder + fileName); }
  static bool isSafePath(const std::string& path);

  std::string toString() const override;
};

}  // namespace common
