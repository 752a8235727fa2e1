#pragma once

#include "arcade/module/ArcadeModule.h"

namespace koalalaunch {

// Koalas from a sling: a trial that no menu offers. Its own main menu is empty; a game opens once a play has
// been paid for.
class KoalaLaunchModule : public arcade::ArcadeModule {
 public:
  static constexpr const char* NAME = "KoalaLaunchModule";

  KoalaLaunchModule();

  void createMainMenuView() override;
  void createGameView() override;
  void createHighScoreView() override;
  void createInstructionsView() override;
  void createSecretCodeView() override;

 protected:
  void setupFacade() override;
};

}  // namespace koalalaunch
