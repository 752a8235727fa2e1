#include "child/players/blockstack/TowerPlayer.h"

#include <cmath>

#include "blockstack/assets/BlockStackSpriteConst.h"

namespace players {

using blockstack::Bird;
using blockstack::Block;

namespace {

constexpr double BESIDE_TOWER = 120;

stage::Ref<TowerPlayer::Game> makeGame() {
  const auto ripper = stage::make<arcade::QMGameRipper>();
  blockstack::BlockStackSpriteConst::rip(*ripper);
  return stage::make<TowerPlayer::Game>(ripper);
}

// An upright U and a lying bar are level above and below; of the others it doesn't matter.
bool liesFlat(const Block& block) {
  const bool isUpright = std::lround(block.rotation() / 90) % 2 == 0;
  if (block.shape() == Block::RECT) return !isUpright;
  return block.shape() != Block::U || isUpright;
}

}  // namespace

TowerPlayer::TowerPlayer() : GamePlayer(makeGame(), {Game::RAN_OUT_OF_LIVES}) { round().startGame(); }

void TowerPlayer::act() {
  const Block* block = round().activeBlock();
  if (isResting || !block) return;
  if (!liesFlat(*block)) round().rotateBlock();
  // The bird flies on by one step before the block falls.
  const double next = block->x() - Bird::CLASSIC_SPEED;
  if (std::abs(next - aimFor(*block)) <= Bird::CLASSIC_SPEED / 2) round().dropBlock();
}

double TowerPlayer::aimFor(const Block& block) const {
  switch (block.shape()) {
    case Block::SQUARE: return round().platformX() - BESIDE_TOWER;
    case Block::L: return round().platformX() + BESIDE_TOWER;
    case Block::CR: return round().platformX() + BESIDE_TOWER;
    default: return round().platformX();
  }
}

}  // namespace players
