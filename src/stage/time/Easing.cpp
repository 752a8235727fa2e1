/*
 * Curves for tweens, each computed from the elapsed part alone.
 */
#include "stage/time/Easing.h"

#include <numbers>

namespace stage::easing {

namespace {

double bounce(double t, double middle, double height) {
  // The factor is 2.75 squared, which makes the arcs of bounceOut meet at 1: at t = 1/2.75 the
  // first gives 1, the second 0.25 + 0.75.
  return 7.5625 * (t - middle) * (t - middle) + height;
}

}  // namespace

double linear(double t) { return t; }
double quadraticIn(double t) { return t * t; }
double quadraticOut(double t) { return 1 - (1 - t) * (1 - t); }
double sineOut(double t) { return std::sin(std::numbers::pi * t / 2); }
double quinticIn(double t) { return std::pow(t, 5); }
double quinticOut(double t) { return 1 - std::pow(1 - t, 5); }
// Ends at about 0.999; the tween writes its exact target itself.
double exponentialOut(double t) { return 1 - std::exp2(-10 * t); }
double backOut(double t) { return 1 + 2.70158 * std::pow(t - 1, 3) + 1.70158 * std::pow(t - 1, 2); }

double elasticOut(double t) {
  return std::exp2(-10 * t) * std::sin((t - 0.075) * 2 * std::numbers::pi / 0.3) + 1;
}

double bounceOut(double t) {
  if (t < 1 / 2.75) return bounce(t, 0, 0);
  if (t < 2 / 2.75) return bounce(t, 1.5 / 2.75, 0.75);
  if (t < 2.5 / 2.75) return bounce(t, 2.25 / 2.75, 0.9375);
  return bounce(t, 2.625 / 2.75, 0.984375);
}

}  // namespace stage::easing
