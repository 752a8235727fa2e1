/*
 * Lays out a folder's children as horizontal rows inside one vertical scroller. The scroller must
 * exist before populateView() runs, since each row is added to it while still empty.
 */
#include "launcher/menu/panes/NodeGridScrollPaneComponent.h"

namespace launcher {

namespace {

// Between the rows, in design units.
constexpr double SPACING = 38;

}  // namespace

// The scroller starts higher by the headroom and is taller by as much, so it still ends at the
// scaled height_. With scale 1, rowY 50, headroom 8 and height 600 it starts at 42 and is 558
// high. The gap shrinks by the headroom because each row already includes it.
void NodeGridScrollPaneComponent::buildViewTemplate() {
  verticalScroll_ = stage::make<common::VerticalGestureMenu>(
      layout().maskWidth * scaleAmount(), (height_ + layout().headroom) * scaleAmount() - rowY(),
      (SPACING - layout().headroom) * scaleAmount());
  verticalScroll_->setLockOrientation(common::VerticalGestureMenu::LOCK_START);
  verticalScroll_->setRestsOnItems(true);
  verticalScroll_->setY(rowY() - layout().headroom * scaleAmount());
  addComponent(verticalScroll_);
  NodeScrollPaneComponent::buildViewTemplate();
}

// With maxItems_ 3, seven children give rows of 3, 3 and 1; without children no row is made.
void NodeGridScrollPaneComponent::populateView() {
  stage::Ref<common::HorizontalGestureMenu> row;
  for (const auto& child : node()->childNodes()) {
    if (!row || row->numItems() >= maxItems_) row = createNewHorizontalScroller();
    row->addItem(createNodeGraphic(*child), child);
  }
}

stage::Ref<common::HorizontalGestureMenu> NodeGridScrollPaneComponent::createNewHorizontalScroller() {
  const double headroom = layout().headroom * scaleAmount();
  const auto row = stage::make<common::HorizontalGestureMenu>(layout().maskWidth * scaleAmount(),
                                                              layout().maskHeight * scaleAmount() + headroom,
                                                              layout().margin * scaleAmount());
  row->setPadding({0, headroom});
  verticalScroll_->addItem(row, {}, false);
  return row;
}

}  // namespace launcher
