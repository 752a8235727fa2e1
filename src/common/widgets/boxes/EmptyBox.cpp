#include "common/widgets/boxes/EmptyBox.h"

namespace common {

namespace {

// Hardly seen, but the box has an area.
constexpr std::uint32_t FAINTEST_BLACK = 0x01000000;

}  // namespace

EmptyBox::EmptyBox(int unscaledWidth, int unscaledHeight, int backgroundColour)
    : scaledWidth_(static_cast<int>(unscaledWidth * scaleAmount())),
      scaledHeight_(static_cast<int>(unscaledHeight * scaleAmount())) {
  if (backgroundColour == NO_COLOUR) return;
  highlight_ = stage::make<stage::PixelBuffer>(scaledWidth_, scaledHeight_, true, backgroundColour);
  default_ = stage::make<stage::PixelBuffer>(scaledWidth_, scaledHeight_, true, FAINTEST_BLACK);
  background_ = stage::make<stage::Bitmap>(default_);
  addChild(background_);
}

void EmptyBox::highlightState() {
  if (background_) background_->setBuffer(highlight_);
}

void EmptyBox::defaultState() {
  if (background_) background_->setBuffer(default_);
}

void EmptyBox::clearComponentData() {
  if (default_) default_->dispose();
  if (highlight_) highlight_->dispose();
  QMComponent::clearComponentData();
}

}  // namespace common
