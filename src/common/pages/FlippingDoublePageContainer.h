#pragma once

#include "common/pages/DoublePageContainer.h"
#include "common/pages/PageTurn.h"
#include "common/widgets/boxes/PageFlipBtnComponent.h"

namespace common {

// An open book. Its pages are turned by their lower outer corners: they follow the pointer, and when they are
// let go they turn over or fall back. Its events bubble.
class FlippingDoublePageContainer : public DoublePageContainer {
 public:
  // At every press on a corner, also when there is no page to turn.
  static constexpr const char* PAGE_CORNER_CLICK = "PageCornerClicked";

  // A page that is held for fewer than `quickTurnMax` frames turns over by itself wherever the pointer is.
  // `autoMoveRate` is the way of its corner in one frame, in pixels.
  void setupComponent(double scaledPageWidth, PageFlipBtnComponent* cornerLeft,
                      PageFlipBtnComponent* cornerRight, double quickTurnMax = 10, double autoMoveRate = 35);

  // What holds the pages together, as rings do.
  void setBinding(QMComponent* binding);
  void addPage(QMComponent* page) override;
  // Puts the corners at the lower end of the pages, or of pages as high as that, in design units.
  void makeCorners(const std::optional<double>& unscaledY = {});

  int lpi() const override { return pageIn(leftPage()); }
  int rpi() const override { return pageIn(rightPage()); }

  void clearComponentData() override;

 private:
  int pageIn(const stage::Container& holder) const;

  void onLeftPress() { onPress(PageFold::Way::BACK); }
  void onRightPress() { onPress(PageFold::Way::FORWARD); }
  void onPress(PageFold::Way way);
  void onRelease();
  void onFrame();

  bool canTurn(PageFold::Way way) const;
  void startMovingPage(PageFold::Way way);
  void createPageTurn(PageFold::Way way, QMComponent* page, QMComponent* otherSide);
  void drawFlippingPage(stage::Point corner);
  void autoMovePage();
  void endTurn();
  void setLeftPage(int index);
  // None beyond the last page.
  void setRightPage(int index);
  // Those with a page to turn.
  void showCorners();

  stage::Ref<PageFlipBtnComponent> cornerLeft_;
  stage::Ref<PageFlipBtnComponent> cornerRight_;
  stage::Ref<QMComponent> binding_;
  double quickTurnMax_ = 0;
  double autoMoveRate_ = 0;

  // None while no page turns.
  stage::Ref<PageTurn> pageTurn_;
  std::optional<PageFold> fold_;
  PageFold::Way way_ = PageFold::Way::FORWARD;
  stage::Point cornerPos_;
  int framesHeld_ = 0;
  bool autoMoving_ = false;
  bool autoMoveLeft_ = false;
};

}  // namespace common
