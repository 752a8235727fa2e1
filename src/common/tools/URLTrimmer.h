#pragma once

#include <string>
#include <string_view>

namespace common {

struct URLTrimmer {
  static constexpr int NUM_SLASHES_TO_GO_BACK = 3;

  // What follows the Nth "/" from the end, or the first one when there are fewer.
  static std::string trimURL(std::string_view address, int numSlashesToGoBack = NUM_SLASHES_TO_GO_BACK);
};

}  // namespace common
