#pragma once

#include "common/tools/QMAirbrake.h"

namespace common {

// Where error reports go, and what they say of the app.
struct AirbrakeVO {
  // A start setting; without it nothing is sent.
  static inline QMAirbrake::Service service;

  // The servers and the device, as in "production - Desktop".
  static std::string environment();
};

}  // namespace common
