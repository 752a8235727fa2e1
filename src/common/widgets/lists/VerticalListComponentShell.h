#pragma once

#include "common/widgets/buttons/ButtonComponent.h"

namespace common {

// A column of components, mostly buttons, in a frame that shows a part of it. One button at a time is
// selected, which locks it. Without touch (see VerticalListComponentTablet) only its owner moves it. Sizes
// are in design units, positions of the content in stage pixels: 0 shows its top, less than that what lies
// below.
class VerticalListComponentShell : public QMComponent {
 public:
  // The user chose another button: selectedComponent().
  static constexpr const char* ITEM_SELECTED = "VerticalListComponentShell.ItemSelected";

  // The buffer is room below the last item.
  void setupScrollPaneComponent(double unscaledWidth, double unscaledHeight, double unscaledRoundAmount = 0,
                                double unscaledBottomYBuffer = 0);
  // Before createScrollBar().
  void setUnscaledScrollBarWidth(double width) { unscaledScrollBarWidth_ = width; }
  void setUnscaledScrollBarRounding(double rounding) { unscaledScrollBarRounding_ = rounding; }
  // It shows the position, while there is more than the frame holds.
  void createScrollBar(std::uint32_t colour = 0xFFFFFF, double alpha = 1);
  // Items glide down when another one comes on top.
  void enableTweening(double duration = 1);

  // The buffer is room above the item.
  void addToMe(QMComponent* component, double unscaledYBuffer = 0, bool addToTop = false);
  // Clears it; the others keep their places.
  void removeFromMe(QMComponent* component);
  // For an item that has changed its height.
  void recalculateScaledTotalContentHeight();
  // In order of addition.
  const std::vector<stage::Ref<QMComponent>>& components() const { return componentsAr; }

  // Selects without an event, and brings the item into sight.
  void preselectComponent(int index);
  void preselectComponent2(QMComponent* component, bool autoScroll = true);
  ButtonComponent* selectedComponent() const { return selectedComponent_; }

  // Positions above 0 are refused.
  void forceJumpToPosition(double destY);
  void forceJumptoTop() { forceJumpToPosition(0); }
  void forceJumptoBottom() { forceJumpToPosition(lowestPosition()); }
  void forceTweenToPosition(double destY);

  bool contentOverflowsMask() const;
  double scaledContainerHeight() const { return container_->height(); }
  double scaledMaskHeight() const { return scaledMaskHeight_; }

  void enableMe() override;
  void disableMe() override;
  void animateMe() override;
  void clearComponentData() override;

 protected:
  VerticalListComponentShell();

  stage::Container& container() const { return *container_; }
  // For speeds that remember how the content was moved.
  virtual void onForcedMove() {}
  void glideTo(double destY, stage::Easing easing);
  void stopGlide() { glide_->stop(); }
  // So far on from where it stands or is gliding to, within its bounds.
  void glideOn(double way);
  // Back into its bounds.
  void springBack();
  // Shows the content's end.
  double lowestPosition() const;
  // Shows where the content stands.
  virtual void placeScrollBar();

  virtual void onBtnClick(stage::Event& event);

 private:
  bool accepts(double destY) const;
  void select(ButtonComponent* button);

  stage::Ref<stage::Container> container_ = stage::make<stage::Container>();
  stage::Ref<stage::Container> mask_;
  stage::Ref<stage::Container> scrollBar_;
  stage::Ref<stage::Tween> glide_;
  stage::Ref<ButtonComponent> selectedComponent_;
  double scaledMaskWidth_ = 0;
  double scaledMaskHeight_ = 0;
  double scaledBottomYBuffer_ = 0;
  double unscaledScrollBarWidth_ = 20;
  double unscaledScrollBarRounding_ = 10;
  // Where the next item comes.
  double contentHeight_ = 0;
  bool tweening_ = false;
};

}  // namespace common
