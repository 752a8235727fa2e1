/*
 * Makes the folder before it is listed, so that a first use finds one to read.
 */
#include "common/tools/filetools/FileSystem.h"

#include "stage/files/Folder.h"

namespace common {

std::vector<std::string> FileSystem::getFolderContent(const std::string& appPath, const std::string& folder) {
  const stage::Folder cache(appPath);
  cache.make(folder);
  return cache.list(folder);
}

}  // namespace common
