/*
 * Names the koala module's core and its startup notification. KoalaLaunchModule starts the core
 * under FACADE_KEY, and initializeController ties STARTUP to the mediators.
 */
#pragma once

#include "arcade/module/ArcadeModuleFacade.h"

namespace koalalaunch {

class KoalaLaunchModuleFacade : public arcade::ArcadeModuleFacade {
 public:
  static constexpr const char* FACADE_KEY = "KoalaLaunchModuleFacade.KoalaLaunchModule";

  static constexpr const char* STARTUP = "KoalaLaunchModuleFacade.startup";

  using ArcadeModuleFacade::ArcadeModuleFacade;

 protected:
  void initializeController() override;
};

}  // namespace koalalaunch
