#include "common/pages/FlipBook.h"

namespace common {

FlipBook::FlipBook(FlipBookCard* cover, QMComponent* background, const Cards& cards, double speed,
                   const stage::Point& offset)
    : cover_(cover), speed_(speed) {
  if (background) addChildAt(background, 0);
  pageStage().setPlace(offset.x, offset.y);
  if (cover) {
    cover->setPlace(-offset.x, -offset.y);
    addPage(cover);
  }
  for (const auto& card : cards) addPage(card);
  if (pageCount() > 0) {
    pageStage().addChild(pageAt(0));
    setCurrentPageIndex(0);
  }
  addEventListener(FlipBookCard::EVENT_ROTATED_270, this, &FlipBook::onCardPassed);
  addEventListener(FlipBookCard::EVENT_ROTATED, this, &FlipBook::onCardTurned);
}

void FlipBook::nextPage() {
  if (transitionLock() || pageCount() < 2) return;
  setTransitionLock(true);
  turningCard_ = currentPage();
  setCurrentPageIndex((currentPageIndex() + 1) % pageCount());
  pageStage().addChild(currentPage());
  pageStage().raiseToTop(turningCard_);
  dynamic_cast<FlipBookCard&>(*turningCard_).flip(speed_);
}

void FlipBook::onCardPassed() {
  // From here on it comes down behind the others, and the next one may turn.
  pageStage().setChildIndex(turningCard_, 0);
  if (turningCard_ == cover_) {
    removePageAt(0);
    setCurrentPageIndex(0);
  }
  setTransitionLock(false);
}

void FlipBook::onCardTurned(const stage::Event& event) {
  auto* card = dynamic_cast<FlipBookCard*>(event.target());
  if (card != currentPage()) pageStage().removeChild(card);
  tell(EVENT_TRANSITION_END);
}

void FlipBook::gotoPageAt(int index) {
  if (!transitionLock()) PagesContainerBase::gotoPageAt(index);
}

void FlipBook::transitionToPage(int index) {
  pageStage().removeChildren();
  PagesContainerBase::transitionToPage(index);
}

}  // namespace common
