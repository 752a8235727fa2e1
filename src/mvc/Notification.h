#pragma once

#include <string>

#include "stage/values/Value.h"

namespace mvc {

// What travels inside one core: a name, compared exactly, and whatever its receivers need.
struct Notification {
  std::string name;
  stage::Value body = {};
  std::string type = {};
};

}  // namespace mvc
