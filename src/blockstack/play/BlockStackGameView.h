#pragma once

#include "arcade/play/GameShell.h"
#include "blockstack/game/BlockStackGameManager.h"

namespace blockstack {

// The sea on which the game is played, with a small map of the whole tower beside it.
class BlockStackGameView : public arcade::GameShell {
 public:
  static constexpr const char* SHOW_GAME_OVER_POPUP =
      "BlockStackGameView.showGameOverPopup";  // {bestTowerHeight}

  BlockStackGameManager* blockStackGameManager() const;

 protected:
  void initSceneManagers() override;
  void initGameManager() override;
  void initInputManager() override;
  void renderScene() override;

 private:
  void createMiniMap();
  void onRanOutOfLives();
  void sendMilestones(int bestTowerHeight);

  stage::Ref<arcade::QMSceneManager> sceneManager2_;
};

}  // namespace blockstack
