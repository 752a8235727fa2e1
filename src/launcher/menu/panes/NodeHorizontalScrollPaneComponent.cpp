/*
 * Fills one horizontal scroller with a folder's children, optionally ending in a tile that leads
 * to all of them, and adds page dots when the row is long. buildViewTemplate() must make the
 * scroller before populateView() adds tiles and the dots take hold of it.
 */
#include "launcher/menu/panes/NodeHorizontalScrollPaneComponent.h"

#include "launcher/menu/nodes/Places.h"
#include "launcher/menu/panes/ListDotsComponent.h"

namespace launcher {

namespace {

constexpr int MOST_WITHOUT_DOTS = 4;
// In design units: below the middle of the whole tiles, and from the row to the dots.
constexpr double DOTS_X = 380;
constexpr double DOTS_Y = 6;

}  // namespace

void NodeHorizontalScrollPaneComponent::buildViewTemplate() {
  const double headroom = layout().headroom * scaleAmount();
  scrollPane_ = stage::make<common::HorizontalGestureMenu>(
      width(), layout().maskHeight * scaleAmount() + headroom, layout().margin * scaleAmount());
  scrollPane_->setPadding({0, headroom});
  scrollPane_->setRestsOnItems(true);
  // Moved up by the headroom that the padding adds, so that the tiles themselves stay at rowY().
  scrollPane_->setY(rowY() - headroom);
  addComponent(scrollPane_);
  NodeScrollPaneComponent::buildViewTemplate();
}

// The view-all tile takes one of the MAX_ITEMS places: 12 children are all shown, while 13 give 11
// tiles and the view-all tile. Without showViewAll_ all 13 are shown. Dots appear from five
// children on.
void NodeHorizontalScrollPaneComponent::populateView() {
  const auto& children = node()->childNodes();
  const int all = static_cast<int>(children.size());
  const bool endsInViewAll = showViewAll_ && all > MAX_ITEMS;
  const int shown = endsInViewAll ? MAX_ITEMS - 1 : all;
  for (int i = 0; i < shown; ++i) scrollPane_->addItem(createNodeGraphic(*children[i]), children[i]);
  if (endsInViewAll) scrollPane_->addItem(createViewAllNodeGraphic(), stage::make<ViewAllNode>(node()));
  if (shown > MOST_WITHOUT_DOTS) createPagination();
}

stage::Ref<common::QMComponent> NodeHorizontalScrollPaneComponent::createViewAllNodeGraphic() {
  const auto tile = stage::make<common::AnimatedSpriteComponent>();
  tile->setupAnimatedSpriteComponent(pictures(), VIEW_ALL_PANEL_NAME);
  return tile;
}

void NodeHorizontalScrollPaneComponent::createPagination() {
  const auto dots = stage::make<ListDotsComponent>(pictures(), scrollPane_);
  // height() leaves out the dots, so they hang below the size that the pane reports.
  dots->setPlace(DOTS_X * scaleAmount(), height() + DOTS_Y * scaleAmount());
  addComponent(dots);
}

}  // namespace launcher
