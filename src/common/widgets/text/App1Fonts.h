#pragma once

namespace common {

// Registers the launcher's own faces.
struct App1Fonts {
  App1Fonts();
};

}  // namespace common
