#pragma once

#include "common/pages/SwappingSinglePageContainer.h"
#include "common/widgets/boxes/PageFlipBtnComponent.h"

namespace common {

// Turns single pages at a tap on their corners: a sheet sweeps across, and the next page comes to light
// behind it; backwards the page before swings back in.
class FlippingSinglePageContainer : public SwappingSinglePageContainer {
 public:
  FlippingSinglePageContainer();

  // To be called when the pages are there. The corners stand at the lower end of an area of that size, by
  // default the container's.
  void makeCorners(PageFlipBtnComponent* cornerLeft, PageFlipBtnComponent* cornerRight,
                   double forcedWidth = 0, double forcedHeight = 0);
  // The sheet.
  void setPageBase(QMComponent* pageBase) { pageBase_ = pageBase; }
  QMComponent* pageBase() const { return pageBase_; }

  void addPage(QMComponent* page) override;

  void clearComponentData() override;

 protected:
  void transitionToPage(int index) override;
  void onSwapComplete(int newIndex) override;

 private:
  static constexpr double ANGLE = 10;

  // One without a page to turn to stands still.
  void playCorners();
  void sweep();
  void swingBack();
  // Covers what it masks from its left edge on, which leans by the angle.
  stage::Ref<stage::Container> addMask(stage::DisplayObject* masked, double x, double width);
  void slide(stage::DisplayObject* object, double seconds, double x, double y);
  void onFrame();

  stage::Ref<PageFlipBtnComponent> cornerLeft_;
  stage::Ref<PageFlipBtnComponent> cornerRight_;
  stage::Ref<QMComponent> pageBase_;
  // Whatever swings stays within the pages.
  stage::Ref<stage::Container> fgMask_ = stage::make<stage::Container>();
  // While a sheet sweeps across.
  stage::Ref<stage::Container> flipMask_;
  stage::Ref<stage::Container> bsMask_;
};

}  // namespace common
