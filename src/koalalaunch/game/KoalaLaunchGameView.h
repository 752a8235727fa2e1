#pragma once

#include "arcade/play/GameShell.h"

namespace koalalaunch {

// The orchard in which the koalas fly.
class KoalaLaunchGameView : public arcade::GameShell {
 protected:
  void initGameManager() override;
  void initInputManager() override;
};

}  // namespace koalalaunch
