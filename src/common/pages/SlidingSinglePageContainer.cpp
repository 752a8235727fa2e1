/*
 * Changes pages with two tweens that run side by side, one for each page. The lock keeps other
 * changes out until the incoming page has arrived and ends the transition.
 */
#include "common/pages/SlidingSinglePageContainer.h"

namespace common {

void SlidingSinglePageContainer::nextPage() {
  if (currentPageIndex() < pageCount() - 1) gotoPageAt(currentPageIndex() + 1);
}

void SlidingSinglePageContainer::prevPage() {
  if (currentPageIndex() > 0) gotoPageAt(currentPageIndex() - 1);
}

void SlidingSinglePageContainer::transitionToPage(int index) {
  if (transitionLock()) return;
  tell(EVENT_TRANSITION_START);
  const stage::Ref<QMComponent> out = currentPage();
  const stage::Ref<QMComponent> in = pageAt(index);
  if (in == out) return endTransition();
  setTransitionLock(true);
  // With a width of 300, going from page 2 to page 0 starts the new page at -300 and sends the old
  // one to 300.
  const double from = index < currentPageIndex() ? -maxWidth() : maxWidth();
  in->setX(from);
  pageStage().addChild(in);
  slide(out, -from, {this, [this, out] { pageStage().removeChild(out); }});
  slide(in, 0, {this, [this, in] {
                  // Looked up again, since the list may have changed during the slide.
                  setCurrentPageIndex(indexOfPage(in));
                  endTransition();
                }});
}

void SlidingSinglePageContainer::slide(QMComponent* page, double to, const stage::Tween::Handler& then) {
  const auto tween = stage::make<stage::Tween>(this, page, 1);
  tween->onComplete(then);
  tween->to("x", to);
}

}  // namespace common
