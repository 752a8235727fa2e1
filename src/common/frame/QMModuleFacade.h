#pragma once

#include "common/frame/QMFacade.h"

namespace common {

// Base of the facade of every module.
class QMModuleFacade : public QMFacade {
 public:
  static constexpr const char* MODULE_PIPES_CONNECTED_TO_LAUNCHER =
      "QMModuleFacade.ModulePipesConnectedToLauncher";

  using QMFacade::QMFacade;
};

}  // namespace common
