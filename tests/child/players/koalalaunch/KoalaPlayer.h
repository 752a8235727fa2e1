#pragma once

#include "child/players/GamePlayer.h"
#include "koalalaunch/game/KoalaLaunchGameManager.h"

namespace players {

// Shoots at any of the fruits that still hang, as a child does.
class KoalaPlayer : public GamePlayer {
 public:
  using Game = koalalaunch::KoalaLaunchGameManager;

  KoalaPlayer();

  // One koala on its way there, at full stretch.
  void shootAt(stage::Point target);
  // Until none hangs any more. Returns the number of koalas.
  int emptyTheTree(int mostKoalas);

  std::vector<stage::Ref<koalalaunch::FruitTarget>> hangingFruits() const;
  Game& round() const { return game<Game>(); }
};

}  // namespace players
