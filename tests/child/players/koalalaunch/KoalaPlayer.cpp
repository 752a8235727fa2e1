/*
 * Plays by computing the angle for a hanging fruit, pulling the sling the opposite way and letting
 * the game run on before the next koala.
 */
#include "child/players/koalalaunch/KoalaPlayer.h"

#include <cmath>

#include "stage/time/Random.h"

namespace players {

namespace {

constexpr double SPEED = 1000;
constexpr double GRAVITY = 600;
constexpr int STEPS_BETWEEN_KOALAS = 90;

// Of the flat way there, above the horizon.
double angleTo(stage::Point way) {
  const double square = SPEED * SPEED;
  // A way of 500 across and 200 up leaves 6.7e11 here and gives about 31 degrees, the flatter of
  // two solutions. Out of reach this is negative and is taken as 0 below.
  const double root = square * square - GRAVITY * (GRAVITY * way.x * way.x + 2 * way.y * square);
  return std::atan((square - std::sqrt(std::max(0., root))) / (GRAVITY * way.x));
}

}  // namespace

KoalaPlayer::KoalaPlayer() : GamePlayer(stage::make<Game>(stage::make<arcade::QMGameRipper>()), {}) {}

void KoalaPlayer::shootAt(stage::Point target) {
  const auto& sling = round().sling();
  const double angle = angleTo({sling.x() - target.x, sling.y() - target.y});
  const double pull = sling.maxLength();
  round().startLaunch(sling.x(), sling.y());
  // For a fruit up and to the left the pull goes right and down, as y grows downwards.
  round().dragLaunch(sling.x() + pull * std::cos(angle), sling.y() + pull * std::sin(angle));
  round().attemptLaunch();
  play(STEPS_BETWEEN_KOALAS);
}

int KoalaPlayer::emptyTheTree(int mostKoalas) {
  int koalas = 0;
  // Looked up anew after each shot, since fruits may have come down.
  for (auto left = hangingFruits(); !left.empty() && koalas < mostKoalas; left = hangingFruits()) {
    const auto& next = *left[static_cast<std::size_t>(stage::Random::instance().next() * left.size())];
    shootAt({next.x(), next.y()});
    ++koalas;
  }
  return koalas;
}

std::vector<stage::Ref<koalalaunch::FruitTarget>> KoalaPlayer::hangingFruits() const {
  // A copy, so erasing leaves the game's own list alone.
  auto fruits = round().fruits();
  std::erase_if(fruits, [](const auto& fruit) { return !fruit->isHanging(); });
  return fruits;
}

}  // namespace players
