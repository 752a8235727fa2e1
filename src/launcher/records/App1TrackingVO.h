#pragma once

#include <string>

#include "common/tools/Singleton.h"

namespace launcher {

// For trackers: where the last sign-out was started.
class App1TrackingVO : public common::Singleton<App1TrackingVO> {
 public:
  explicit App1TrackingVO(Token) {}

  std::string logoutEventTriggeredFrom;
};

}  // namespace launcher
