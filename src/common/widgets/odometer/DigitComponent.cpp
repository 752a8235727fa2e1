#include "common/widgets/odometer/DigitComponent.h"

namespace common {

void DigitComponent::setupDigitComponent(stage::PixelBuffer* strip, int step, const OdometerObject& config) {
  step_ = step;
  spinSeconds_ = config.smallDigitAnimDurInSec;
  tickSeconds_ = config.tickOverDurInSec;
  tickDelay_ = config.tickOverDelayInMS;
  digits_ = stage::make<stage::Bitmap>(strip, true);
  addChild(digits_);
  const auto window = stage::make<stage::Container>();
  window->graphics().fillRectangle(
      {0, 0, config.unscaledDigitWidth * scaleAmount(), config.unscaledDigitHeight * scaleAmount()}, 0);
  addChild(window);
  digits_->setMask(window);
  slide_ = stage::make<stage::Tween>(this, digits_.get(), tickSeconds_);
  slide_->onComplete({this, [this] {
                        if (isSpinning_) startAnimate();
                      }});
}

void DigitComponent::directSetValue(int digit) {
  if (tickTimer_) tickTimer_->stop();
  isSpinning_ = false;
  slide_->stop();
  currentValue_ = digit;
  digits_->setY(-step_ * digit);
}

void DigitComponent::startAnimate() {
  isSpinning_ = true;
  isIncrementing_ ? slide(0, 10, spinSeconds_) : slide(10, 0, spinSeconds_);
}

void DigitComponent::startTickTimer(int numCycles) {
  clearAllQMTimers();
  tickTimer_ = createQMTimer(nullptr, tickDelay_, numCycles, {this, &DigitComponent::immediatelyTickOver},
                             {this, [this] { sendEvent(REACHED_UNIT_DESTINATION); }});
}

void DigitComponent::immediatelyTickOver() {
  setVisible(true);
  isSpinning_ = false;
  const int from = !isIncrementing_ && isZero() ? 10 : currentValue_;
  const int to = isIncrementing_ ? from + 1 : from - 1;
  currentValue_ = to % 10;
  slide(from, to, tickSeconds_);
  if (from == 10 || to == 10) sendEvent(REACHED_THRESHOLD);
  sendEvent(TICKED);
}

void DigitComponent::slide(int from, int to, double seconds) {
  digits_->setY(-step_ * from);
  slide_->setDuration(seconds);
  slide_->to("y", -step_ * to);
}

}  // namespace common
