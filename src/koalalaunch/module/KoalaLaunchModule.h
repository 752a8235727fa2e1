#pragma once

#include "arcade/module/ArcadeModule.h"

namespace koalalaunch {

// Koalas from a sling: a trial that no menu offers. Its own main menu is empty; a game opens once a play has
// been paid for.
class KoalaLaunchModule : public arcade::ArcadeModule {
 public:
  static constexpr const char* NAME = "KoalaLaunchModule";

  KoalaLaunchModule();

  // It reads and writes no record yet.
  arcade::ArcadeUserDataVOShell* userData() const override { return nullptr; }

 protected:
  void setupFacade() override;
  // Its menus have none.
  void createMenuUI() override {}
};

}  // namespace koalalaunch
