#include "launcher/menu/panes/NodeHorizontalScrollPaneComponent.h"

#include "launcher/menu/nodes/Places.h"

namespace launcher {

namespace {

constexpr int MOST_WITHOUT_DOTS = 4;
constexpr int DOTS = 3;
// In design units: from the middle of the row to the first dot, and from the row to the dots.
constexpr double DOTS_X = -39;
constexpr double DOTS_Y = 6;
// Frames from one look at the row to the next.
constexpr int MAX_COUNT = 30;

}  // namespace

void NodeHorizontalScrollPaneComponent::buildViewTemplate() {
  const double headroom = layout().headroom * scaleAmount();
  scrollPane_ = stage::make<common::HorizontalGestureMenu>(
      width(), layout().maskHeight * scaleAmount() + headroom, layout().margin * scaleAmount());
  scrollPane_->setPadding({0, headroom});
  scrollPane_->setRestsOnItems(true);
  scrollPane_->setY(rowY() - headroom);
  addComponent(scrollPane_);
  NodeScrollPaneComponent::buildViewTemplate();
}

void NodeHorizontalScrollPaneComponent::populateView() {
  const auto& children = node()->childNodes();
  const int all = static_cast<int>(children.size());
  const bool endsInViewAll = showViewAll_ && all > MAX_ITEMS;
  const int shown = endsInViewAll ? MAX_ITEMS - 1 : all;
  for (int i = 0; i < shown; ++i) scrollPane_->addItem(createNodeGraphic(*children[i]), children[i]);
  if (endsInViewAll) scrollPane_->addItem(createViewAllNodeGraphic(), stage::make<ViewAllNode>(node()));
  keepPlaceOf(scrollPane_);
  if (shown > MOST_WITHOUT_DOTS) createPagination();
}

stage::Ref<common::QMComponent> NodeHorizontalScrollPaneComponent::createViewAllNodeGraphic() {
  const auto tile = stage::make<common::AnimatedSpriteComponent>();
  tile->setupAnimatedSpriteComponent(pictures(), VIEW_ALL_PANEL_NAME);
  return tile;
}

void NodeHorizontalScrollPaneComponent::createPagination() {
  pagination_ = stage::make<PaginationComponent>();
  pagination_->setupPaginationComponent(pictures(), DOTS);
  pagination_->setPlace(width() / 2 + DOTS_X * scaleAmount(), height() + DOTS_Y * scaleAmount());
  addComponent(pagination_);
}

void NodeHorizontalScrollPaneComponent::animateMe() {
  if (pagination_ && count_ >= MAX_COUNT) updatePagination();
  NodeScrollPaneComponent::animateMe();
  ++count_;
}

void NodeHorizontalScrollPaneComponent::updatePagination() {
  count_ = 0;
  const auto visible = scrollPane_->determineVisibleSet();
  if (!visible) return;
  const double last = scrollPane_->numItems() - 1;
  pagination_->setPercentage(visible->startIndex == 0 ? 0 : visible->endIndex / last);
}

}  // namespace launcher
