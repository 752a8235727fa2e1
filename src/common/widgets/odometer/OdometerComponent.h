#pragma once

#include <array>

#include "common/widgets/odometer/CommaComponent.h"
#include "common/widgets/odometer/DigitComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace common {

// A counter that rolls to its new value like that of a car, for credits and points. Its origin is its right
// edge; it grows to the left.
class OdometerComponent : public QMComponent {
 public:
  // The counter has come to rest on its new value.
  static constexpr const char* UPDATE_COMPLETE = "OdometerComponent.UpdateComplete";
  static constexpr const char* WIDTH_CHANGED = "OdometerComponent.WidthChanged";
  // The ripper's frame of the icon left of the number.
  static constexpr const char* CREDITS_ICON = "OdometerComponent.CreditsIcon";

  static constexpr double MAX_NUM = 2'000'000'000;
  static constexpr int NUM_OF_DIGITS = 10;

  // Names of the columns, from the right.
  static constexpr std::array<std::string_view, NUM_OF_DIGITS> UNIT_NAMES_AR = {
      "Ones",     "Tens",        "Hundreds",        "Thousands", "TenThousands", "HundredThousands",
      "Millions", "TenMillions", "HundredMillions", "Billions"};

  // To be called once.
  void setupOdometerComponent(SpriteRipper* spriteRipper, const OdometerObject& config);

  // Rolls to the value: one column ticks, by default the one that fits the difference, and those right of it
  // spin. False when nothing begins: the value is shown already, is none, or the counter still rolls.
  bool updateValue(double newValue, std::string_view unitsToTick = {});
  // Shows the value at once, without UPDATE_COMPLETE.
  void directSet(double value);

  // 0 or less.
  double scaledXPosOfLargestVisibleDigit() const { return scaledXPosOfLargestVisibleDigit_; }

 private:
  void createColumns();
  // The digits stand in the middle of their cells, whatever the font.
  stage::Ref<stage::PixelBuffer> drawStrip(int step);
  static bool validateNumber(double value);
  static int determineUnitsToTick(double difference);

  // Hides leading zeros.
  void updateVisibilityOfDigits();
  // Commas, width and icon follow the columns that are visible.
  void arrangeAroundDigits();

  void onReachedThreshold(const stage::Event& event);
  void onReachedUnitDestination();

  OdometerObject config_;
  std::array<stage::Ref<DigitComponent>, NUM_OF_DIGITS> digitsAr_;
  // For thousands, millions and billions.
  std::vector<stage::Ref<CommaComponent>> commas_;
  double textShift_ = 0;
  stage::Ref<StaticSpriteComponent> creditsIcon_;
  double currentValue_ = 0;
  bool isBusyUpdating_ = false;
  double scaledXPosOfLargestVisibleDigit_ = 0;
};

}  // namespace common
