#pragma once

#include "mvc/pipes/PipeAware.h"

namespace common {

// What the launcher connects its two pipes to.
class IPipeAwareModule : public mvc::PipeAware {
 public:
  virtual void dispose() = 0;
};

}  // namespace common
