#pragma once

#include "arcade/game/QMGameManager.h"
#include "arcade/game/QMInputManager.h"
#include "arcade/game/QMInputState.h"
#include "arcade/game/QMSceneManager.h"
#include "common/widgets/QMView.h"

namespace arcade {

// Base of the screen on which a game is played. It owns the game and lets it go on by one step in every
// frame. A game makes its manager in initGameManager() and its devices in initInputManager(), and calls the
// base.
class QMGameView : public common::QMView {
 public:
  void setFlashVarsVO(const common::FlashVarsVO& flashVarsVO) override;

  // Builds the game completely. Its mediator calls it.
  void setup();

  QMGameManager* gameManager() const { return gameManager_; }

  void enable() override;
  void disable() override;
  void reactivate() override;
  void pauseFromQuitPopup();
  void resumeFromQuitPopup();
  void handleHUDMediatorRegistered();

  void clearViewData() override;

 protected:
  // In this order.
  virtual void initCamera() { camera = stage::make<QMCamera>(); }
  virtual void initSceneManagers();
  virtual void initGameManager();
  virtual void initInputManager();
  // Once all is there, before the first frame.
  virtual void preState() {}

  void setGameManager(const stage::Ref<QMGameManager>& gameManager) { gameManager_ = gameManager; }
  virtual void renderScene();
  // Does nothing while the game is paused.
  void viewEnterFrameLoop(stage::Event& event) override;
  bool pausedFromQuitPopup() const { return pausedFromQuitPopup_; }

  stage::Ref<QMGameRipper> gameRipper;
  stage::Ref<QMCamera> camera;
  stage::Ref<QMSceneManager> sceneManager;
  // An invisible sheet above the scene, for the pointer.
  stage::Ref<stage::Container> inputLayer;
  stage::Ref<QMInputManager> inputManager;
  // Without one, the devices are not asked.
  stage::Ref<QMInputState> inputState;

 private:
  stage::Ref<QMGameManager> gameManager_;
  bool pausedFromQuitPopup_ = false;
};

}  // namespace arcade
