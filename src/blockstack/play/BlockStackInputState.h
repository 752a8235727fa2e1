#pragma once

#include "arcade/game/QMInputState.h"
#include "blockstack/game/BlockStackGameManager.h"

namespace blockstack {

// Plays by mouse and keys, on a computer: Z slows the bird down, X turns the block, the space bar or a click
// drops it.
class BlockStackInputState : public arcade::QMInputState {
 public:
  explicit BlockStackInputState(const stage::Ref<BlockStackGameManager>& manager);

  void execute(const std::vector<arcade::QMInputEntry>& entries) override;

 private:
  bool zDown_ = false;
  bool xDown_ = false;
};

}  // namespace blockstack
