#include "common/widgets/odometer/OdometerComponent.h"

#include <cmath>

#include "common/tools/QMLogger.h"
#include "stage/display/Snapshot.h"

namespace common {

using stage::make;

namespace {

// Half way between the highest and the lowest drawn pixel.
double middleOfInk(const stage::DisplayObject& object) {
  const auto picture = make<stage::PixelBuffer>(object.width(), object.height());
  stage::drawInto(*picture, object);
  const std::uint32_t* first = picture->pixels();
  const std::uint32_t* last = first + picture->width() * picture->height();
  const auto drawn = [](std::uint32_t pixel) { return pixel != 0; };
  const auto highest = std::find_if(first, last, drawn) - first;
  const auto lowest =
      std::find_if(std::reverse_iterator(last), std::reverse_iterator(first), drawn).base() - first;
  return (highest / picture->width() + lowest / picture->width() + 1) / 2.0;
}

}  // namespace

void OdometerComponent::setupOdometerComponent(SpriteRipper* spriteRipper, const OdometerObject& config) {
  config_ = config;
  addEventListener(DigitComponent::TICKED, this, &OdometerComponent::updateVisibilityOfDigits);
  addEventListener(DigitComponent::REACHED_THRESHOLD, this, &OdometerComponent::onReachedThreshold);
  addEventListener(DigitComponent::REACHED_UNIT_DESTINATION, this,
                   &OdometerComponent::onReachedUnitDestination);
  createColumns();
  if (config.showCreditsIcon) {
    creditsIcon_ = make<StaticSpriteComponent>();
    creditsIcon_->setupStaticSpriteComponent(spriteRipper, CREDITS_ICON);
    addComponent(creditsIcon_);
  }
  directSet(validateNumber(config.initialValue) ? config.initialValue : 0);
  enableMe();
}

void OdometerComponent::createColumns() {
  const double scale = scaleAmount();
  const int step =
      static_cast<int>(std::ceil((config_.unscaledDigitHeight + config_.unscaledDigitSpacing) * scale));
  const double column = (config_.unscaledDigitWidth + config_.unscaledDigitSpacing) * scale;
  const auto strip = drawStrip(step);
  double x = -column;
  for (int i = 0; i < NUM_OF_DIGITS; ++i) {
    digitsAr_[i] = make<DigitComponent>();
    digitsAr_[i]->setupDigitComponent(strip, step, config_);
    digitsAr_[i]->setName(UNIT_NAMES_AR[i]);
    digitsAr_[i]->setX(x);
    addComponent(digitsAr_[i]);
    if (config_.showCommas && i % 3 == 2) {
      commas_.push_back(make<CommaComponent>());
      commas_.back()->setupCommaComponent(config_);
      x -= commas_.back()->width() / 2;
      commas_.back()->setPlace(x, textShift_);
      addComponent(commas_.back());
    }
    x -= column;
  }
}

stage::Ref<stage::PixelBuffer> OdometerComponent::drawStrip(int step) {
  const double width = config_.unscaledDigitWidth * scaleAmount();
  const double height = config_.unscaledDigitHeight * scaleAmount();
  const auto strip = make<stage::Container>();
  for (int i = 0; i <= 10; ++i) {
    const auto digit = make<FteTextComponent>();
    digit->createTextFromString(std::to_string(i % 10), config_.text);
    const double top = std::round((height - digit->height()) / 2);
    if (i == 0) textShift_ = std::round(height / 2 - top - middleOfInk(*digit));
    digit->setPlace(std::round((width - digit->width()) / 2), i * step + top + textShift_);
    strip->addChild(digit);
  }
  const auto picture = make<stage::PixelBuffer>(std::ceil(width), 11 * step);
  stage::drawInto(*picture, *strip);
  return picture;
}

bool OdometerComponent::updateValue(double newValue, std::string_view unitsToTick) {
  if (!validateNumber(newValue) || newValue == currentValue_) return false;
  if (isBusyUpdating_) {
    QMLogger::warning("This Odometer is already busy updating. Try again later");
    return false;
  }
  const double difference = std::abs(newValue - currentValue_);
  int unit = determineUnitsToTick(difference);
  if (!unitsToTick.empty()) {
    const auto named = std::find(UNIT_NAMES_AR.begin(), UNIT_NAMES_AR.end(), unitsToTick);
    unit = named == UNIT_NAMES_AR.end() ? 0 : static_cast<int>(named - UNIT_NAMES_AR.begin());
  }
  const double runAmount = std::floor(difference / std::pow(10, unit));
  if (runAmount < 1) {
    QMLogger::error(QMError("Amount difference to run is too small for selected digit. Use smaller digit"),
                    stage::Record{{"digitVal", unit},
                                  {"runAmount", runAmount},
                                  {"currentValue", currentValue_},
                                  {"newValue", newValue}});
    directSet(newValue);
    sendEvent(UPDATE_COMPLETE);
    return true;
  }
  for (const auto& digit : digitsAr_) digit->setIncrementing(newValue > currentValue_);
  currentValue_ = std::floor(newValue);
  isBusyUpdating_ = true;
  for (int i = unit - 1; i >= 0; --i) {
    digitsAr_[i]->setVisible(true);
    digitsAr_[i]->startAnimate();
  }
  arrangeAroundDigits();
  digitsAr_[unit]->startTickTimer(static_cast<int>(runAmount));
  return true;
}

void OdometerComponent::directSet(double value) {
  if (!validateNumber(value)) return;
  currentValue_ = std::floor(value);
  double rest = currentValue_;
  for (const auto& digit : digitsAr_) {
    digit->directSetValue(static_cast<int>(std::fmod(rest, 10)));
    rest = std::floor(rest / 10);
  }
  isBusyUpdating_ = false;
  updateVisibilityOfDigits();
}

bool OdometerComponent::validateNumber(double value) {
  if (!std::isfinite(value)) {
    QMLogger::error(QMError("New value is not a number."), stage::Record{{"newValue", value}});
    return false;
  }
  if (value < 0) {
    QMLogger::error(QMError("New value must be greater than 0"));
    return false;
  }
  if (value >= MAX_NUM)
    QMLogger::error(QMError("New value is greater than the largest number this Odometer can handle"),
                    stage::Record{{"MAX_NUM", MAX_NUM}, {"newValue", value}});
  return true;
}

int OdometerComponent::determineUnitsToTick(double difference) {
  int unit = 0;
  for (double bound = 10; unit < NUM_OF_DIGITS - 2 && difference > bound; bound *= 10) ++unit;
  return unit;
}

void OdometerComponent::updateVisibilityOfDigits() {
  bool leading = !config_.showInactiveDigits;
  for (int i = NUM_OF_DIGITS - 1; i >= 0; --i) {
    leading = leading && digitsAr_[i]->isZero() && i > 0;
    digitsAr_[i]->setVisible(!leading);
  }
  arrangeAroundDigits();
}

void OdometerComponent::arrangeAroundDigits() {
  const auto visible = static_cast<std::size_t>(
      std::count_if(digitsAr_.begin(), digitsAr_.end(), [](const auto& digit) { return digit->visible(); }));
  const std::size_t commas = config_.showInactiveDigits ? 2 : (visible - 1) / 3;
  for (std::size_t i = 0; i < commas_.size(); ++i) commas_[i]->setVisible(i < commas);
  const double x = digitsAr_[visible - 1]->x();
  if (creditsIcon_)
    creditsIcon_->setX(x - creditsIcon_->width() - config_.unscaledDigitSpacing * scaleAmount());
  if (std::exchange(scaledXPosOfLargestVisibleDigit_, x) != x) sendEvent(WIDTH_CHANGED);
}

void OdometerComponent::onReachedThreshold(const stage::Event& event) {
  const auto wrapped = std::find(digitsAr_.begin(), digitsAr_.end(), event.target());
  if (wrapped + 1 < digitsAr_.end()) (*(wrapped + 1))->immediatelyTickOver();
}

void OdometerComponent::onReachedUnitDestination() {
  directSet(currentValue_);
  sendEvent(UPDATE_COMPLETE);
}

}  // namespace common
