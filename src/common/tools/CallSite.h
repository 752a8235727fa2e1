#pragma once

#include <source_location>
#include <string>

namespace common {

// A place in the code as log lines and notices name it.
struct CallSite {
  explicit CallSite(const std::source_location& place);

  std::string file;
  std::string className;
  std::string functionName;
  unsigned line;
};

}  // namespace common
