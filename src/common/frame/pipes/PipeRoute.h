#pragma once

#include <span>

namespace common {

// One message between the launcher and the module that it shows: the notification on which one core sends it,
// and the notification that it becomes in the other core.
struct PipeRoute {
  enum Body { WITH_BODY, WITHOUT_BODY };

  const char* sentOn;
  const char* message;
  const char* becomes;
  Body body = WITHOUT_BODY;

  // What every module hears of the launcher, and may ask of it. Modules add messages of their own.
  static const std::span<const PipeRoute> LAUNCHER_TO_MODULE;
  static const std::span<const PipeRoute> MODULE_TO_LAUNCHER;
};

}  // namespace common
