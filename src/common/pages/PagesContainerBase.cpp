/*
 * Keeps the list of pages and the index of the current one, and carries out the change between
 * them. nextPage() and prevPage() choose an index, gotoPageAt() checks it and announces the start,
 * and transitionToPage() does the change, which a subclass may replace. Every finished change
 * should pass through endTransition(), which frees the lock and sends the closing events.
 */
#include "common/pages/PagesContainerBase.h"

#include <algorithm>

namespace common {

PagesContainerBase::PagesContainerBase() { addChild(pageStage_); }

void PagesContainerBase::addPage(QMComponent* page) {
  pages_.push_back(page);
  componentsAr.push_back(page);
}

void PagesContainerBase::removePageAt(int index) {
  if (!pageAt(index)) return;
  // Comes before the erase, after which another page may stand at this index.
  removeFromComponentsAr(pages_[index]);
  pages_.erase(pages_.begin() + index);
}

int PagesContainerBase::indexOfPage(const QMComponent* page) const {
  const auto place = std::find(pages_.begin(), pages_.end(), page);
  return place == pages_.end() ? -1 : static_cast<int>(place - pages_.begin());
}

QMComponent* PagesContainerBase::pageAt(int index) const {
  return index >= 0 && index < pageCount() ? pages_[index].get() : nullptr;
}

// Before the first page is shown the index is -1, so this leads to page 0.
void PagesContainerBase::nextPage() {
  currentPageIdx_ == pageCount() - 1 ? gotoFirstPage() : gotoPageAt(currentPageIdx_ + 1);
}

void PagesContainerBase::prevPage() {
  currentPageIdx_ == 0 ? gotoLastPage() : gotoPageAt(currentPageIdx_ - 1);
}

void PagesContainerBase::gotoPageAt(int index) {
  if (!pageAt(index)) return;
  // A lone first page has none to replace, so it goes on the stage directly, without a transition
  // or events.
  if (currentPageIdx_ == -1 && pageCount() == 1) {
    pageStage_->addChild(pages_.front());
    currentPageIdx_ = 0;
    return;
  }
  tell(EVENT_TRANSITION_START);
  transitionToPage(index);
  // Set only after the call, so that an override can still compare the new index with the old one.
  currentPageIdx_ = index;
}

void PagesContainerBase::transitionToPage(int index) {
  if (transitionLock_) return;
  // Counts on the old page being child 0 of the stage.
  pageStage_->removeChildAt(0);
  pageStage_->addChild(pageAt(index));
  currentPageIdx_ = index;
  endTransition();
}

void PagesContainerBase::endTransition() {
  // Freed before the events go out, so that a listener can start the next change at once.
  transitionLock_ = false;
  tell(EVENT_TRANSITION_END);
  tell(EVENT_PAGE_CHANGED);
}

void PagesContainerBase::lockInputFocus() {
  for (const auto& page : pages_) page->lockInputFocus();
}

void PagesContainerBase::unlockInputFocus() {
  for (const auto& page : pages_) page->unlockInputFocus();
}

double PagesContainerBase::maxWidth() const {
  double widest = 0;
  for (const auto& page : pages_) widest = std::max(widest, page->width());
  return widthOverride_ != 0 ? widthOverride_ : widest;
}

double PagesContainerBase::maxHeight() const {
  double tallest = 0;
  for (const auto& page : pages_) tallest = std::max(tallest, page->height());
  return tallest;
}

void PagesContainerBase::clearComponentData() {
  QMComponent::clearComponentData();
  pages_.clear();
  // Back to -1, so that gotoPageAt() treats the next lone page as a first one again.
  currentPageIdx_ = -1;
}

}  // namespace common
