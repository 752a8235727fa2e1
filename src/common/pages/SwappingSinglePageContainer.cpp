/*
 * Keeps two pages on the stage: the shown one on top and a prepared one beneath it. Going forward,
 * the top page is moved away first and the prepared one takes its place when the tween ends. Going
 * back, the page before is laid on top first and then moved in. Both ways pass through swap(),
 * which holds the lock until onSwapComplete().
 */
#include "common/pages/SwappingSinglePageContainer.h"

namespace common {

void SwappingSinglePageContainer::addPage(QMComponent* page) {
  SinglePageContainer::addPage(page);
  // Set only after the base class has shown the page: as long as it is null, gotoPageAt() takes
  // the base's way, which puts the first page on the stage.
  if (pageCount() == 1) shownPage_ = page;
  if (pageCount() == 2) setPrepPage(page);
}

void SwappingSinglePageContainer::nextPage() { transitionToPage(currentPageIndex() + 1); }
void SwappingSinglePageContainer::prevPage() { transitionToPage(currentPageIndex() - 1); }

void SwappingSinglePageContainer::gotoPageAt(int index) {
  shownPage_ ? transitionToPage(index) : SinglePageContainer::gotoPageAt(index);
}

bool SwappingSinglePageContainer::canGoForwardTo(int index) const {
  return currentPageIndex() < pageCount() - 1 && index > currentPageIndex();
}

bool SwappingSinglePageContainer::canGoBackTo(int index) const {
  return currentPageIndex() > 0 && index < currentPageIndex();
}

void SwappingSinglePageContainer::transitionToPage(int index) {
  if (transitionLock()) return;
  if (canGoForwardTo(index)) {
    // The index asked for gives only the direction: from page 0, a request for page 3 leads to
    // page 1.
    swap(shownPage_, {{"x", -shownPage_->width()}, {"alpha", 0}}, currentPageIndex() + 1);
  } else if (canGoBackTo(index)) {
    // Must come before the swap, since it makes the page before the shown one, which is then
    // moved.
    demoteCurrentPage();
    swap(shownPage_, {{"x", 0}, {"alpha", 1}}, currentPageIndex() - 1);
  }
}

void SwappingSinglePageContainer::swap(stage::DisplayObject* moved, const std::map<std::string, double>& to,
                                       int newIndex) {
  setTransitionLock(true);
  const auto tween = stage::make<stage::Tween>(this, moved, speed());
  tween->onComplete({this, [this, newIndex] { onSwapComplete(newIndex); }});
  tween->to(to);
}

void SwappingSinglePageContainer::onSwapComplete(int newIndex) {
  // Compared before the index is overwritten; promotePrepPage() in turn needs the new index to
  // find the page after it.
  const bool forward = newIndex > currentPageIndex();
  setCurrentPageIndex(newIndex);
  if (forward) promotePrepPage();
  setTransitionLock(false);
}

void SwappingSinglePageContainer::promotePrepPage() {
  pageStage().removeChild(shownPage_);
  setShownPage(prepPage_);
  // On the last page there is no next one, so the prepared and the shown page stay the same.
  if (QMComponent* next = pageAt(currentPageIndex() + 1)) setPrepPage(next);
}

void SwappingSinglePageContainer::demoteCurrentPage() {
  setPrepPage(shownPage_);
  QMComponent* before = pageAt(currentPageIndex() - 1);
  before->setX(-before->width());
  before->setOpacity(0);
  setShownPage(before);
}

void SwappingSinglePageContainer::setShownPage(QMComponent* page) {
  shownPage_ = page;
  pageStage().addChild(page);
}

void SwappingSinglePageContainer::setPrepPage(QMComponent* page) {
  // When both are the same page it is the one on show and must stay on the stage.
  if (prepPage_ && prepPage_ != shownPage_) pageStage().removeChild(prepPage_);
  prepPage_ = page;
  page->setOpacity(1);
  pageStage().addChildAt(page, 0);
}

void SwappingSinglePageContainer::clearComponentData() {
  SinglePageContainer::clearComponentData();
  shownPage_ = nullptr;
  prepPage_ = nullptr;
}

}  // namespace common
