/*
 * Holds the items in container_, whose y is the scroll position, behind a mask of fixed size.
 * Forced moves, wheel steps and the spring back share the one tween glide_, and its completion
 * calls springBack(), so a glide may aim past the bounds. contentHeight_ says where the next item
 * goes, whereas the bounds and the scroll bar are worked out from the measured height of the
 * container. setupScrollPaneComponent() must run before anything moves or a bar is made, as it
 * sets the mask's size and makes the tween.
 */
#include "common/widgets/lists/VerticalListComponentShell.h"

#include <algorithm>

#include "common/tools/QMLogger.h"

namespace common {

namespace {

constexpr double GLIDE_SECONDS = 0.2;
constexpr double ITEM_TWEEN_SECONDS = 0.1;
// In design units.
constexpr double SHORTEST_SCROLL_BAR = 20;
constexpr double FRAME_MARGIN = 2;

}  // namespace

VerticalListComponentShell::VerticalListComponentShell() { isAnimated = true; }

void VerticalListComponentShell::setupScrollPaneComponent(double unscaledWidth, double unscaledHeight,
                                                          double unscaledRoundAmount,
                                                          double unscaledBottomYBuffer) {
  const double scale = scaleAmount();
  scaledMaskWidth_ = unscaledWidth * scale;
  // The margin comes off before scaling: a height of 102 at a scale of 2 gives 200 pixels.
  scaledMaskHeight_ = (unscaledHeight - FRAME_MARGIN) * scale;
  scaledBottomYBuffer_ = unscaledBottomYBuffer * scale;
  const double rounding = unscaledRoundAmount * scale;
  mask_ = stage::make<Container>();
  mask_->graphics().fillRounded({0, 0, scaledMaskWidth_, scaledMaskHeight_}, rounding, rounding, 0);
  // The whole frame takes the pointer, also between the items.
  graphics().fillRectangle({0, 0, scaledMaskWidth_, scaledMaskHeight_}, 0, 0);
  addChild(container_);
  addChild(mask_);
  container_->setMask(mask_);
  glide_ = stage::make<stage::Tween>(this, container_, GLIDE_SECONDS);
  // This ends by itself: once the content is within its bounds, springBack() starts no further
  // glide.
  glide_->onComplete({this, &VerticalListComponentShell::springBack});
}

void VerticalListComponentShell::createScrollBar(std::uint32_t colour, double alpha) {
  if (scrollBar_) return;
  scrollBar_ = stage::make<Container>();
  const double width = unscaledScrollBarWidth_ * scaleAmount();
  const double rounding = unscaledScrollBarRounding_ * scaleAmount();
  // Drawn as tall as the mask; placeScrollBar() then shrinks it by its scale.
  scrollBar_->graphics().fillRounded({0, 0, width, scaledMaskHeight_}, rounding, rounding, colour, alpha);
  scrollBar_->setX(scaledMaskWidth_ - width);
  scrollBar_->setTakesInput(false);
  addChild(scrollBar_);
  placeScrollBar();
}

void VerticalListComponentShell::placeScrollBar() {
  if (!scrollBar_) return;
  scrollBar_->setVisible(contentOverflowsMask());
  if (!scrollBar_->visible()) return;
  // Content of 560 and a buffer of 40 behind a mask of 300 give 0.5. With the content at -150 the
  // bar then stands at 75, half of its way of 150.
  const double visiblePart = scaledMaskHeight_ / (scaledContainerHeight() + scaledBottomYBuffer_);
  scrollBar_->setScaleY(std::max(visiblePart, SHORTEST_SCROLL_BAR * scaleAmount() / scaledMaskHeight_));
  // While the content is pulled past one of its ends, the clamp keeps the bar from following it.
  scrollBar_->setY(std::clamp(-container_->y() * visiblePart, 0.0, (1 - visiblePart) * scaledMaskHeight_));
}

// ---- Items

void VerticalListComponentShell::enableTweening(double duration) {
  tweening_ = true;
  // This duration reaches the items already there; those added later get ITEM_TWEEN_SECONDS from
  // addToMe().
  for (const auto& item : componentsAr) item->enableTween(duration);
}

// Either way the column grows by the item's height and the buffer. With a height of 40, a buffer
// of 5 and contentHeight_ at 90, an item at the bottom goes to 95, while one on top goes to 0 and
// moves the others down by 45. Both leave contentHeight_ at 135.
void VerticalListComponentShell::addToMe(QMComponent* component, double unscaledYBuffer, bool addToTop) {
  const double buffer = unscaledYBuffer * scaleAmount();
  if (tweening_) component->enableTween(ITEM_TWEEN_SECONDS);
  if (addToTop) {
    const double room = component->height() + buffer;
    for (const auto& item : componentsAr) {
      if (item->tweenEnabled())
        item->tweenYto(item->y() + room);
      else
        item->setY(item->y() + room);
    }
    component->setY(0);
    // In front of the others, which keeps the rule that an item lies over those below it.
    container_->addChild(component);
    contentHeight_ += room;
  } else {
    component->setY(contentHeight_ + buffer);
    // Each one lies over those below it.
    container_->addChildAt(component, 0);
    contentHeight_ += buffer + component->height();
  }
  if (auto* button = dynamic_cast<ButtonComponent*>(component)) button->silence();
  // An item put on top is appended as well, so an index here need not match the order on screen.
  componentsAr.push_back(component);
  placeScrollBar();
}

void VerticalListComponentShell::removeFromMe(QMComponent* component) {
  if (component == selectedComponent_) selectedComponent_ = nullptr;
  // contentHeight_ stays as it was, so the next item at the bottom still goes below the old end
  // until recalculateScaledTotalContentHeight() measures anew.
  clearSingleComponent(component, true);
  placeScrollBar();
}

void VerticalListComponentShell::recalculateScaledTotalContentHeight() {
  contentHeight_ = scaledContainerHeight();
  placeScrollBar();
}

// ---- Selection

void VerticalListComponentShell::onBtnClick(stage::Event& event) {
  auto* button = dynamic_cast<ButtonComponent*>(event.target());
  if (!button) return;
  // Selected before the event goes out, so that a listener finds the new button in
  // selectedComponent().
  select(button);
  sendEvent(ITEM_SELECTED);
}

void VerticalListComponentShell::select(ButtonComponent* button) {
  if (selectedComponent_) selectedComponent_->unlockMe();
  if (!button) return;
  selectedComponent_ = button;
  button->lockMe();
}

void VerticalListComponentShell::preselectComponent(int index) {
  const int count = static_cast<int>(componentsAr.size());
  if (index >= count)
    QMLogger::warning("preselect() looking for component number: " + std::to_string(index) +
                      ", but there are only " + std::to_string(count) + " elements in componentsAr");
  // An index outside the list passes null on; a negative one does so without a warning.
  preselectComponent2(index >= 0 && index < count ? componentsAr[index].get() : nullptr);
}

void VerticalListComponentShell::preselectComponent2(QMComponent* component, bool autoScroll) {
  auto* button = dynamic_cast<ButtonComponent*>(component);
  select(button);
  // Compared with the frame as it stands at position 0, not with the present one. With a mask of
  // 300 and a buffer of 40, an item at 270 counts as below.
  const bool isBelow = button && button->y() > scaledMaskHeight_ - scaledBottomYBuffer_;
  // The target may lie past the end: with a lowest position of -300, an item at 500 sends the
  // content to -500, and springBack() then returns it to -300.
  if (autoScroll && isBelow && contentOverflowsMask()) forceTweenToPosition(-button->y());
}

// ---- Moving

bool VerticalListComponentShell::contentOverflowsMask() const {
  return scaledContainerHeight() + scaledBottomYBuffer_ > scaledMaskHeight_;
}

double VerticalListComponentShell::lowestPosition() const {
  // A mask of 300, content of 560 and a buffer of 40 give -300. Content that fits would give more
  // than 0, so it stays at 0. This also keeps the lower limit of the clamps from passing their
  // upper one.
  return std::min(0.0, scaledMaskHeight_ - scaledContainerHeight() - scaledBottomYBuffer_);
}

bool VerticalListComponentShell::accepts(double destY) const {
  if (destY > 0) QMLogger::warning("destY must be <= 0");
  return destY <= 0;
}

void VerticalListComponentShell::forceJumpToPosition(double destY) {
  if (!accepts(destY)) return;
  onForcedMove();
  // A glide still running would go on setting y after the jump.
  stopGlide();
  container_->setY(destY);
  springBack();
}

void VerticalListComponentShell::forceTweenToPosition(double destY) {
  if (!accepts(destY)) return;
  onForcedMove();
  glideTo(destY, stage::easing::quadraticOut);
}

void VerticalListComponentShell::glideTo(double destY, stage::Easing easing) {
  glide_->setEasing(easing);
  glide_->to("y", destY);
}

// Adds to the target of a running glide, so quick wheel steps sum up. At -100 on the way to -180,
// a way of -80 leads to -260: end() brings the content to its target, where it is read, and
// setY(start) puts it back so that the new glide begins where the old one was seen.
void VerticalListComponentShell::glideOn(double way) {
  const double start = container_->y();
  glide_->end();
  const double destY = std::clamp(container_->y() + way, lowestPosition(), 0.0);
  container_->setY(start);
  glideTo(destY, stage::easing::quadraticOut);
}

void VerticalListComponentShell::springBack() {
  const double inBounds = std::clamp(container_->y(), lowestPosition(), 0.0);
  // Without this test each finished glide would start another one.
  if (inBounds != container_->y()) glideTo(inBounds, stage::easing::quadraticOut);
}

// ---- Life

void VerticalListComponentShell::animateMe() {
  // Placed anew here because a glide moves the container without calling placeScrollBar().
  placeScrollBar();
  QMComponent::animateMe();
}

void VerticalListComponentShell::enableMe() {
  QMComponent::enableMe();
  addEventListener(ButtonComponent::CLICK, this, &VerticalListComponentShell::onBtnClick);
}

void VerticalListComponentShell::disableMe() {
  QMComponent::disableMe();
  removeEventListener(ButtonComponent::CLICK, this, &VerticalListComponentShell::onBtnClick);
}

void VerticalListComponentShell::clearComponentData() {
  QMComponent::clearComponentData();
  // Otherwise the next select() would unlock a button of the former content.
  selectedComponent_ = nullptr;
}

}  // namespace common
