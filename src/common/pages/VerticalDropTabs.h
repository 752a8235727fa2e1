#pragma once

#include "common/pages/PagesContainerBase.h"

namespace common {

// Two tabs of one screen: the top page drops over the bottom page like a blind, and is pulled up again. Page
// 0 is the bottom one. Its events do not bubble.
class VerticalDropTabs : public PagesContainerBase {
 public:
  // To be set first. A top page is not needed.
  void setBottomPage(QMComponent* page);
  void setTopPage(QMComponent* page);
  QMComponent* bottomPage() const { return pageAt(0); }
  QMComponent* topPage() const { return pageAt(1); }

  // A third page is ignored.
  void addPage(QMComponent* page) override;
  void nextPage() override;
  void prevPage() override;
  // Whatever is above 0 means the top page. Ignored while a page moves.
  void gotoPageAt(int index) override;
  void showTop() { gotoPageAt(1); }
  void showBottom() { gotoPageAt(0); }
  void swap() { gotoPageAt(showingTop() ? 0 : 1); }
  bool showingTop() const { return currentPageIndex() == 1; }
  // Which of the pages lies above the other.
  void swapLayers();

  // All in pixels. The dropped page rests so far above the container's origin; of the other one so much stays
  // in sight, unless its place is forced.
  double scaledOffsetBottom = 0;
  double scaledOffsetTop = 0;
  std::optional<double> scaledForcedTop;
  // Of one move, in seconds.
  double speed = 1;

 protected:
  void transitionToPage(int index) override;
};

}  // namespace common
