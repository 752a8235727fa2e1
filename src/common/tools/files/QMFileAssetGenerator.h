#pragma once

#include <string>

#include "common/tools/objects/FileAsset.h"
#include "stage/events/Ref.h"

namespace common {

// Knows where each group of files lies.
struct QMFileAssetGenerator {
  // `fileName` with its extension; `fileGroup` one of FileConsts; `appPath` the root of the cache. The key is
  // the name up to its first point unless there is an alternate one. Without `convertToLowercase` the name
  // stays as it is.
  static stage::Ref<FileAsset> generateFileAsset(const std::string& fileName, const std::string& fileGroup,
                                                 const std::string& lang, const std::string& appPath,
                                                 const std::string& alternateKey = {},
                                                 bool convertToLowercase = true);
};

}  // namespace common
