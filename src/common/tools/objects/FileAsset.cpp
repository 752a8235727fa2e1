/*
 * Checks that a path names a place below its root, and prints an asset as text.
 */
#include "common/tools/objects/FileAsset.h"

#include <algorithm>

#include "stage/values/Text.h"

namespace common {

// The parts between slashes must be real names: "mp3/en/cat.mp3" passes, "mp3/../cat.mp3" and
// "mp3//cat.mp3" don't.
bool FileAsset::isSafePath(const std::string& path) {
  const std::vector<std::string> segments = stage::text::split(path, "/");
  // The length 2 is needed, as the NUL being searched for would otherwise end the text.
  return path.find_first_of(std::string_view("\\\0", 2)) == std::string::npos &&
         std::none_of(segments.begin(), segments.end(), [](const std::string& segment) {
           return segment.empty() || segment == "." || segment == "..";
         });
}

std::string FileAsset::toString() const {
  return "[key: " + key + "\nfileName: " + fileName + "\nfileGroup: " + fileGroup +
         "\nremoteURL: " + remoteURL + "\nfolder: " + folder + "\nlocalURL: " + localURL + "]";
}

}  // namespace common
