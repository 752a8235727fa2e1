#include "common/pages/DoublePageContainer.h"

namespace common {

void DoublePageContainer::setup(double scaledPageWidth) {
  scaledPageWidth_ = scaledPageWidth;
  rightPage_->setX(scaledPageWidth);
  pageStage().addChild(leftPage_);
  pageStage().addChild(rightPage_);
}

void DoublePageContainer::addPage(QMComponent* page) {
  PagesContainerBase::addPage(page);
  if (pageCount() <= 2) gotoFirstPage();
}

void DoublePageContainer::gotoPageAt(int index) { transitionToPage(index); }

void DoublePageContainer::transitionToPage(int index) {
  if (transitionLock() || !pageAt(index)) return;
  const int left = index - index % 2;
  swapClearPage(*leftPage_, pageAt(left));
  swapClearPage(*rightPage_, pageAt(left + 1));
  setCurrentPageIndex(left);
}

void DoublePageContainer::swapClearPage(stage::Container& holder, QMComponent* page) {
  holder.removeChildren();
  holder.addChild(page);
}

void DoublePageContainer::clearComponentData() {
  PagesContainerBase::clearComponentData();
  leftPage_->removeChildren();
  rightPage_->removeChildren();
}

}  // namespace common
