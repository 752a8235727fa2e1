#pragma once

#include "common/widgets/buttons/ButtonComponent.h"
#include "stage/input/PointerEvent.h"

namespace common {

// A vertical scroll bar: a thumb that is dragged along a track. Its owner moves the content when it reports,
// and sets the thumb when the content has moved otherwise. Positions are fractions of the way, in whole
// hundredths. A drag ends when the pointer leaves the thumb.
class Scrollbar : public QMComponent {
 public:
  // A CustomEvent with the position.
  static constexpr const char* EVENT_UPDATE_POSITION = "EVENT_UPDATE_POSITION";
  // In pixels.
  static constexpr int SCROLL_BAR_WIDTH = 18;

  Scrollbar() { isAnimated = true; }

  // As tall as the part of the content that is seen, in pixels.
  void setupScrollBar(SpriteRipper* ripper, double maskHeight);
  // The track keeps its size.
  void updateHeights(double maskHeight) { maskHeight_ = maskHeight; }
  double maskHeight() const { return maskHeight_; }

  // Reports nothing.
  void setThumbPosition(double fraction);

  void disableMe() override;

 private:
  stage::Ref<ButtonComponent> addPart(SpriteRipper* ripper, std::string_view artName,
                                      const std::string& title, double rescaleH);
  double travel() const { return maskHeight_ - thumb_->height(); }
  void onTrackPress(const stage::PointerEvent& event);
  void startDrag();
  void onDrag();
  void endDrag();
  void report();

  stage::Ref<ButtonComponent> track_;
  stage::Ref<ButtonComponent> thumb_;
  double maskHeight_ = 0;
  int percentage_ = 0;
};

}  // namespace common
