/*
 * Puts the first page on show when it is added, and turns requests away while the transition lock
 * is set.
 */
#include "common/pages/SinglePageContainer.h"

namespace common {

void SinglePageContainer::addPage(QMComponent* page) {
  PagesContainerBase::addPage(page);
  if (pageCount() == 1) gotoFirstPage();
}

void SinglePageContainer::transitionToPage(int index) {
  if (transitionLock()) return;
  tell(EVENT_TRANSITION_START);
  PagesContainerBase::transitionToPage(index);
}

}  // namespace common
