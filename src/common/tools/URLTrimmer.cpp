#include "common/tools/URLTrimmer.h"

namespace common {

std::string URLTrimmer::trimURL(std::string_view address, int numSlashesToGoBack) {
  std::size_t start = 0;
  int slashes = 0;
  for (std::size_t place = address.size(); place-- > 0;) {
    if (address[place] != '/') continue;
    start = place + 1;
    if (++slashes == numSlashesToGoBack) break;
  }
  return std::string(address.substr(start));
}

}  // namespace common
