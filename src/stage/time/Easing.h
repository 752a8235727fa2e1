#pragma once

namespace stage {

// How a tween's value follows its time: from the elapsed part of the time, 0 to 1, to the part of the way.
using Easing = double (*)(double elapsed);

namespace easing {

double linear(double t);
double quadraticIn(double t);
double quadraticOut(double t);
double sineOut(double t);
double quinticIn(double t);
double quinticOut(double t);
double exponentialOut(double t);
double backOut(double t);
double elasticOut(double t);
double bounceOut(double t);

}  // namespace easing
}  // namespace stage
