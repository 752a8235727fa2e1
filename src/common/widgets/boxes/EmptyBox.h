#pragma once

#include "common/widgets/QMComponent.h"
#include "stage/display/Bitmap.h"

namespace common {

// Room of a fixed size in a box, whatever is put into it. With a colour it can be highlighted.
class EmptyBox : public QMComponent {
 public:
  static constexpr int NO_COLOUR = -1;

  // 0xAARRGGBB; opaque white means none.
  EmptyBox(int unscaledWidth, int unscaledHeight, int backgroundColour = NO_COLOUR);

  void highlightState();
  void defaultState();

  double width() const override { return scaledWidth_; }
  double height() const override { return scaledHeight_; }

  void clearComponentData() override;

 private:
  int scaledWidth_;
  int scaledHeight_;
  stage::Ref<stage::Bitmap> background_;
  stage::Ref<stage::PixelBuffer> default_;
  stage::Ref<stage::PixelBuffer> highlight_;
};

}  // namespace common
