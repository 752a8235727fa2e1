#pragma once

#include <string>
#include <vector>

namespace common {

// The device's cache, laid out as the asset host.
struct FileSystem {
  // The names in the folder, sorted as texts. A missing folder is made.
  static std::vector<std::string> getFolderContent(const std::string& appPath, const std::string& folder);
};

}  // namespace common
