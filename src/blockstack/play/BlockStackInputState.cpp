#include "blockstack/play/BlockStackInputState.h"

#include "stage/input/Keys.h"

namespace blockstack {

namespace {

constexpr int X = 'X';
constexpr int Z = 'Z';

}  // namespace

BlockStackInputState::BlockStackInputState(const stage::Ref<BlockStackGameManager>& manager)
    : QMInputState(manager) {
  for (const int key : {X, Z, stage::keys::SPACE}) whitelistKey(key);
}

void BlockStackInputState::execute(const std::vector<arcade::QMInputEntry>& entries) {
  QMInputState::execute(entries);
  auto* game = gameManager<BlockStackGameManager>();
  if (mouseWasClicked() || isKeyDown(stage::keys::SPACE)) game->dropBlock();
  if (!std::exchange(zDown_, isKeyDown(Z)) && zDown_) game->applyPowerup();
  if (!std::exchange(xDown_, isKeyDown(X)) && xDown_) game->rotateBlock();
}

}  // namespace blockstack
