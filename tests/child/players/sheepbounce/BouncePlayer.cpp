#include "child/players/sheepbounce/BouncePlayer.h"

#include <algorithm>
#include <cmath>

namespace players {

namespace {

// A finger needs some time to come back.
constexpr int STEPS_BETWEEN_TAPS = 10;
constexpr int STEPS_OF_A_TAP = 2;

// The bar's end lies so far left of the pointer.
constexpr double BAR_LEFT = 20;
constexpr double TAP_BELOW_MIDDLE = 20;
constexpr double MOST_ASIDE = 25;

}  // namespace

BouncePlayer::BouncePlayer()
    : GamePlayer(stage::make<Game>(stage::make<arcade::QMGameRipper>()), {Game::GAME_COMPLETE}) {}

void BouncePlayer::act() {
  if (step() == lastTap_ + STEPS_OF_A_TAP) round().onMouseUp();
  if (isResting || step() < lastTap_ + STEPS_BETWEEN_TAPS || round().characters().empty()) return;
  // The one that is nearest to the ground.
  const auto& all = round().characters();
  const auto& lowest = **std::max_element(all.begin(), all.end(),
                                          [](const auto& a, const auto& b) { return a->y() < b->y(); });
  if (lowest.y() < aim.y) return;

  const double speed = lowest.body()->velocity().x;
  const double wanted = std::clamp((aim.x - lowest.x()) * 0.1 - speed * 0.05, -MOST_ASIDE, MOST_ASIDE);
  lastTap_ = step();
  round().updateUserBit(lowest.x() + BAR_LEFT - wanted, lowest.y() + TAP_BELOW_MIDDLE);
}

}  // namespace players
