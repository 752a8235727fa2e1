#pragma once

#include "common/widgets/QMComponent.h"

namespace common {

// Holds pages in their order and shows one at a time; each kind has its own way to change them. It owns its
// pages: they are enabled, disabled and cleared with it. Its events do not bubble.
class PagesContainerBase : public QMComponent {
 public:
  static constexpr const char* EVENT_TRANSITION_START = "PagesContainerBase.TRANSITION_START";
  static constexpr const char* EVENT_TRANSITION_END = "PagesContainerBase.TRANSITION_END";
  static constexpr const char* EVENT_PAGE_CHANGED = "PagesContainerBase.PAGE_CHANGED";

  PagesContainerBase();

  // It is not shown yet.
  virtual void addPage(QMComponent* page);
  // A page on show stays there.
  virtual void removePageAt(int index);
  // -1 when it is no page of this container.
  int indexOfPage(const QMComponent* page) const;
  const std::vector<stage::Ref<QMComponent>>& pages() const { return pages_; }
  virtual QMComponent* currentPage() const { return pageAt(currentPageIdx_); }
  // -1 before the first page is shown.
  int currentPageIndex() const { return currentPageIdx_; }

  // After the last page comes the first.
  virtual void nextPage();
  virtual void prevPage();
  void gotoFirstPage() { gotoPageAt(0); }
  void gotoLastPage() { gotoPageAt(pageCount() - 1); }
  // An index without a page is ignored.
  virtual void gotoPageAt(int index);
  // While it is set, no other transition begins.
  bool transitionLock() const { return transitionLock_; }

  // What maxWidth() gives; 0 for the width of the widest page.
  void overrideWidth(int width) { widthOverride_ = width; }
  double maxWidth() const;
  double maxHeight() const;

  void lockInputFocus() override;
  void unlockInputFocus() override;
  void clearComponentData() override;

 protected:
  // Shows the page and tells of it.
  virtual void transitionToPage(int index);

  int pageCount() const { return static_cast<int>(pages_.size()); }
  // None outside the list.
  QMComponent* pageAt(int index) const;
  void setCurrentPageIndex(int index) { currentPageIdx_ = index; }
  void setTransitionLock(bool lock) { transitionLock_ = lock; }
  void tell(const char* eventName) { dispatchEvent(stage::Event(eventName)); }
  // The page is on show: lets the next transition begin and tells of both.
  void endTransition();
  // Holds what is on show.
  stage::Container& pageStage() const { return *pageStage_; }

 private:
  std::vector<stage::Ref<QMComponent>> pages_;
  int currentPageIdx_ = -1;
  stage::Ref<stage::Container> pageStage_ = stage::make<stage::Container>();
  bool transitionLock_ = false;
  int widthOverride_ = 0;
};

}  // namespace common
