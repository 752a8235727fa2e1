#pragma once

#include "common/pages/PagesContainerBase.h"

namespace common {

// Shows two pages side by side; the left one has an even index. It sends no events.
class DoublePageContainer : public PagesContainerBase {
 public:
  // In pixels; the right page stands there. To be called first.
  void setup(double scaledPageWidth);

  void addPage(QMComponent* page) override;
  void nextPage() override { gotoPageAt(currentPageIndex() + 2); }
  void prevPage() override { gotoPageAt(currentPageIndex() - 2); }
  void gotoPageAt(int index) override;

  // Indices of the left and the right page, -1 for none.
  virtual int lpi() const { return currentPageIndex(); }
  virtual int rpi() const { return lpi() == -1 ? -1 : lpi() + 1; }

  void clearComponentData() override;

 protected:
  void transitionToPage(int index) override;

  double scaledPageWidth() const { return scaledPageWidth_; }
  // Each holds one page, or none.
  stage::Container& leftPage() const { return *leftPage_; }
  stage::Container& rightPage() const { return *rightPage_; }
  // None leaves the holder empty.
  static void swapClearPage(stage::Container& holder, QMComponent* page);

 private:
  stage::Ref<stage::Container> leftPage_ = stage::make<stage::Container>();
  stage::Ref<stage::Container> rightPage_ = stage::make<stage::Container>();
  double scaledPageWidth_ = 0;
};

}  // namespace common
