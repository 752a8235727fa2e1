#include "common/pages/FlippingSinglePageContainer.h"

#include <numbers>

#include "stage/input/PointerEvent.h"

namespace common {

FlippingSinglePageContainer::FlippingSinglePageContainer() {
  addChild(fgMask_);
  pageStage().setMask(fgMask_);
}

void FlippingSinglePageContainer::makeCorners(PageFlipBtnComponent* cornerLeft,
                                              PageFlipBtnComponent* cornerRight, double forcedWidth,
                                              double forcedHeight) {
  const double right = forcedWidth != 0 ? forcedWidth : width();
  const double bottom = forcedHeight != 0 ? forcedHeight : height();
  cornerLeft_ = cornerLeft;
  cornerRight_ = cornerRight;
  cornerLeft_->setPlace(0, bottom - cornerLeft_->height());
  cornerRight_->setPlace(right - cornerRight_->width(), bottom - cornerRight_->height());
  for (const auto& corner : {cornerLeft_, cornerRight_}) {
    addChild(corner);
    corner->enableMe();
    corner->setHandCursor(true);
  }
  playCorners();
  cornerLeft_->addEventListener(stage::PointerEvent::CLICK, this, &FlippingSinglePageContainer::prevPage);
  cornerRight_->addEventListener(stage::PointerEvent::CLICK, this, &FlippingSinglePageContainer::nextPage);
  addEventListener(stage::Event::ENTER_FRAME, this, &FlippingSinglePageContainer::onFrame);
}

void FlippingSinglePageContainer::addPage(QMComponent* page) {
  SwappingSinglePageContainer::addPage(page);
  fgMask_->graphics().clear();
  fgMask_->graphics().fillRectangle({0, 0, maxWidth(), maxHeight()}, 0);
  if (cornerRight_) playCorners();
}

void FlippingSinglePageContainer::playCorners() {
  currentPageIndex() > 0 ? cornerLeft_->play() : cornerLeft_->reset();
  currentPageIndex() < pageCount() - 1 ? cornerRight_->play() : cornerRight_->reset();
}

void FlippingSinglePageContainer::transitionToPage(int index) {
  if (transitionLock()) return;
  if (canGoForwardTo(index))
    sweep();
  else if (canGoBackTo(index))
    swingBack();
  else
    return;
  cornerLeft_->reset();
  cornerRight_->reset();
}

void FlippingSinglePageContainer::sweep() {
  const double way = -2 * prepPage()->width();
  pageStage().raiseToTop(prepPage());
  flipMask_ = addMask(prepPage(), -way, -way);
  swap(flipMask_, {{"x", 0}}, currentPageIndex() + 1);
  if (!pageBase_) return;

  pageStage().addChild(pageBase_);
  bsMask_ = addMask(pageBase_, -way / 2, -way / 2);
  slide(bsMask_, speed(), way / 2, bsMask_->y());
  const double top = way / 8 * std::sin(ANGLE * std::numbers::pi / 180);
  pageBase_->setPlace(-0.75 * way, top);
  pageBase_->setRotation(ANGLE);
  slide(pageBase_, 0.8 * speed(), 0.25 * way, 3 * top);
}

stage::Ref<stage::Container> FlippingSinglePageContainer::addMask(stage::DisplayObject* masked, double x,
                                                                  double width) {
  const double height = prepPage()->height();
  const auto mask = stage::make<stage::Container>();
  mask->graphics().fillRectangle({0, 0, width, 3 * height}, 0);
  mask->setPlace(x, -height);
  mask->setRotation(ANGLE);
  pageStage().addChild(mask);
  masked->setMask(mask);
  return mask;
}

void FlippingSinglePageContainer::slide(stage::DisplayObject* object, double seconds, double x, double y) {
  stage::make<stage::Tween>(this, object, seconds)->to({{"x", x}, {"y", y}});
}

void FlippingSinglePageContainer::swingBack() {
  demoteCurrentPage();
  currentPage()->setOpacity(1);
  currentPage()->setRotation(-ANGLE);
  swap(currentPage(), {{"x", 0}, {"rotation", 0}}, currentPageIndex() - 1);
}

void FlippingSinglePageContainer::onSwapComplete(int newIndex) {
  SwappingSinglePageContainer::onSwapComplete(newIndex);
  currentPage()->setMask(nullptr);
  for (stage::DisplayObject* part : {static_cast<stage::DisplayObject*>(pageBase_.get()),
                                     static_cast<stage::DisplayObject*>(flipMask_.get()),
                                     static_cast<stage::DisplayObject*>(bsMask_.get())})
    pageStage().removeChild(part);
  playCorners();
}

void FlippingSinglePageContainer::onFrame() {
  cornerLeft_->animateMe();
  cornerRight_->animateMe();
}

void FlippingSinglePageContainer::clearComponentData() {
  for (const auto& corner : {cornerLeft_, cornerRight_}) clearSingleComponent(corner);
  SwappingSinglePageContainer::clearComponentData();
}

}  // namespace common
