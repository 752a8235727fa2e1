#pragma once

namespace common {

struct MathConvertor {
  static constexpr double PI = 3.141592653589793;

  static double degreesToRadians(double degrees) { return degrees * PI / 180; }
  static double radiansToDegrees(double radians) { return radians * 180 / PI; }
  static double poundsToKilos(double pounds) { return pounds * 0.453592; }
  static double kilosToPounds(double kilos) { return kilos * 2.20462; }
  static double cmToInches(double cm) { return cm * 0.393701; }
  static double inchesToCm(double inches) { return inches * 2.54; }
  static double minutesToMilliseconds(double minutes) { return minutes * 60 * 1000; }
};

}  // namespace common
