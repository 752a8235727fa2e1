/*
 * Plugs the koala game into the arcade's shell, with a manager made from the shell's ripper and an
 * input state that steers that manager.
 */
#include "koalalaunch/game/KoalaLaunchGameView.h"

#include "arcade/game/QMMouseDevice.h"
#include "koalalaunch/game/KoalaLaunchInputState.h"

namespace koalalaunch {

void KoalaLaunchGameView::initGameManager() {
  setGameManager(stage::make<KoalaLaunchGameManager>(gameRipper));
  GameShell::initGameManager();
}

void KoalaLaunchGameView::initInputManager() {
  GameShell::initInputManager();
  inputManager->addDevice(stage::make<arcade::QMMouseDevice>(stage(), true));
  // The cast gives null for any other manager.
  inputState = stage::make<KoalaLaunchInputState>(dynamic_cast<KoalaLaunchGameManager*>(gameManager()));
}

}  // namespace koalalaunch
