/*
 * Keeps both pages on the stage and moves only the top one, so the bottom page is covered or
 * uncovered where it lies. gotoPageAt() takes the new index over as soon as the move begins, so
 * showingTop() tells where the page is going.
 */
#include "common/pages/VerticalDropTabs.h"

namespace common {

void VerticalDropTabs::setBottomPage(QMComponent* page) {
  addPage(page);
  pageStage().addChildAt(page, 0);
}

void VerticalDropTabs::setTopPage(QMComponent* page) {
  addPage(page);
  pageStage().addChild(page);
}

void VerticalDropTabs::addPage(QMComponent* page) {
  if (pageCount() < 2) PagesContainerBase::addPage(page);
}

void VerticalDropTabs::nextPage() {
  if (currentPageIndex() == 0) showTop();
}

void VerticalDropTabs::prevPage() {
  if (currentPageIndex() == 1) showBottom();
}

void VerticalDropTabs::gotoPageAt(int index) {
  if (!transitionLock()) PagesContainerBase::gotoPageAt(index > 0 ? 1 : 0);
}

void VerticalDropTabs::transitionToPage(int index) {
  if (index == currentPageIndex()) return;
  setTransitionLock(true);
  // A top page 500 high with an offset of 20 is pulled up to -480, which leaves 20 in sight.
  const double pulledUp = scaledForcedTop.value_or(scaledOffsetTop - topPage()->height());
  // A drop starts from the pulled-up place, wherever the page was before.
  if (index == 1) topPage()->setY(pulledUp);
  const auto move = stage::make<stage::Tween>(this, topPage(), speed);
  move->setEasing(stage::easing::quinticOut);
  move->onComplete({this, &VerticalDropTabs::endTransition});
  move->to("y", index == 1 ? -scaledOffsetBottom : pulledUp);
}

void VerticalDropTabs::swapLayers() {
  if (topPage()) pageStage().swapChildren(bottomPage(), topPage());
}

}  // namespace common
