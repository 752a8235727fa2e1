#pragma once

#include <string>

#include "stage/values/Value.h"

namespace mvc {

// What travels through pipes from one core to another. Bodies go by reference.
struct PipeMessage {
  std::string type;
  stage::Value header = {};
  stage::Value body = {};
  double priority = 5;
};

}  // namespace mvc
