#include "launcher/menu/islands/IslandButtonComponent.h"

#include <cmath>
#include <numbers>

#include "common/tools/MathTools.h"
#include "stage/display/Frames.h"

namespace launcher {

namespace {

// By which a speed falls in each frame.
constexpr double COOL_OFF = 0.01;

}  // namespace

IslandButtonComponent::Drift::Drift(double low, double high, double step)
    : low_(low), high_(high), step_(step), target_(common::MathTools::randomNumber(low, high)) {}

double IslandButtonComponent::Drift::next() {
  // On small screens the shortest way is none.
  if (target_ == 0) return 0;
  const double direction = target_ > 0 ? 1 : -1;
  if (direction * way_ < direction * target_) {
    speed_ = direction * step_;
    way_ += speed_;
  } else {
    const double slower = std::abs(speed_) - COOL_OFF;
    speed_ = slower < COOL_OFF ? 0 : direction * slower;
    if (speed_ == 0) target_ = -direction * common::MathTools::randomNumber(low_, high_);
  }
  return speed_;
}

void IslandButtonComponent::setupIslandButtonComponent(common::SpriteRipper* spriteRipper,
                                                       std::string_view spriteName) {
  setupAnimatedSpriteComponent(spriteRipper, spriteName);
  const auto pixels = [](double length) { return std::trunc(length * scaleAmount()); };
  x_ = Drift(pixels(1), pixels(5), 0.02);
  y_ = Drift(pixels(5), pixels(15), 0.05);
  rotation_ = Drift(1, 3, 0.01);
}

void IslandButtonComponent::animateMe() {
  if (!enabled()) return;
  matrix_.translate(x_.next(), y_.next());
  matrix_.rotate(rotation_.next() * std::numbers::pi / 180);
  if (stage::Frames::instance().isForSlowMotion()) setMatrix(matrix_);
}

}  // namespace launcher
