#pragma once

#include "arcade/module/ArcadeModule.h"

namespace blockstack {

// The block game: a bird brings blocks, and the student drops them into a tower on a turtle's back.
class BlockStackModule : public arcade::ArcadeModule {
 public:
  static constexpr const char* NAME = "BlockStackModule";
  static constexpr const char* REPLAY_BTN_CLICK = "BlockStackModule.replayBtnClick";

  BlockStackModule();

  // The results are {bestTowerHeight}, in metres.
  void showGameOverPopup(const stage::Value& results);

 protected:
  void setupFacade() override;
};

}  // namespace blockstack
