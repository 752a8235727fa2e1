#pragma once

#include "common/frame/QMFacade.h"

namespace common {

// Base of the launcher's facade.
class QMLauncherFacade : public QMFacade {
 public:
  using QMFacade::QMFacade;
};

}  // namespace common
