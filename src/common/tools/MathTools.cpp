#include "common/tools/MathTools.h"

#include <cmath>

#include "stage/time/Random.h"
#include "stage/values/Value.h"

namespace common {

namespace {

double cut(double value, double scale) { return stage::toInteger(value * scale) / scale; }

}  // namespace

double MathTools::randomNumber(double low, double high) {
  return std::floor(stage::Random::instance().next() * (1 + high - low)) + low;
}

std::size_t MathTools::randomIndex(std::size_t size) {
  return static_cast<std::size_t>(randomNumber(0, static_cast<double>(size) - 1));
}

bool MathTools::wasRandomNumChosen(int chance) { return randomNumber(0, chance) == chance; }

double MathTools::roundToNearest(double round, double value) {
  return std::floor(value / round + 0.5) * round;
}

bool MathTools::inRange(double value, double min, double max, bool inclusive) {
  return inclusive ? min <= value && value <= max : min < value && value < max;
}

double MathTools::roundToOneDecimal(double value) { return cut(value, 10); }
double MathTools::roundToTwoDecimals(double value) { return cut(value, 100); }
double MathTools::roundToThreeDecimals(double value) { return cut(value, 1000); }

}  // namespace common
