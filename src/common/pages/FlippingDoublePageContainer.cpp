#include "common/pages/FlippingDoublePageContainer.h"

#include "stage/device/Application.h"
#include "stage/display/Stage.h"
#include "stage/input/Pointer.h"
#include "stage/input/PointerEvent.h"

namespace common {

void FlippingDoublePageContainer::setupComponent(double scaledPageWidth, PageFlipBtnComponent* cornerLeft,
                                                 PageFlipBtnComponent* cornerRight, double quickTurnMax,
                                                 double autoMoveRate) {
  setup(scaledPageWidth);
  cornerLeft_ = cornerLeft;
  cornerRight_ = cornerRight;
  quickTurnMax_ = quickTurnMax;
  autoMoveRate_ = autoMoveRate;
  cornerLeft_->addEventListener(stage::PointerEvent::PRESS, this, &FlippingDoublePageContainer::onLeftPress);
  cornerRight_->addEventListener(stage::PointerEvent::PRESS, this,
                                 &FlippingDoublePageContainer::onRightPress);
}

void FlippingDoublePageContainer::setBinding(QMComponent* binding) {
  binding_ = binding;
  addChild(binding);
}

void FlippingDoublePageContainer::addPage(QMComponent* page) {
  DoublePageContainer::addPage(page);
  makeCorners();
}

void FlippingDoublePageContainer::makeCorners(const std::optional<double>& unscaledY) {
  const double bottom = unscaledY ? *unscaledY * scaleAmount() : maxHeight();
  cornerLeft_->setPlace(0, bottom - cornerLeft_->height());
  cornerRight_->setPlace(2 * scaledPageWidth() - cornerRight_->width(), bottom - cornerRight_->height());
  showCorners();
  if (cornerLeft_->parent() == this) return;
  for (const auto& corner : {cornerLeft_, cornerRight_}) {
    addChild(corner);
    corner->enableMe();
  }
  addEventListener(stage::Event::ENTER_FRAME, this, &FlippingDoublePageContainer::onFrame);
}

int FlippingDoublePageContainer::pageIn(const stage::Container& holder) const {
  return indexOfPage(dynamic_cast<QMComponent*>(holder.childAt(0)));
}

void FlippingDoublePageContainer::onPress(PageFold::Way way) {
  sendEvent(PAGE_CORNER_CLICK);
  startMovingPage(way);
}

bool FlippingDoublePageContainer::canTurn(PageFold::Way way) const {
  return way == PageFold::Way::BACK ? lpi() > 0 : rpi() > -1 && rpi() < pageCount() - 1;
}

void FlippingDoublePageContainer::startMovingPage(PageFold::Way way) {
  if (pageTurn_ || !canTurn(way)) return;
  cornerLeft_->reset();
  cornerRight_->reset();
  if (way == PageFold::Way::BACK) {
    createPageTurn(way, pageAt(lpi()), pageAt(lpi() - 1));
    setLeftPage(lpi() - 2);
  } else {
    createPageTurn(way, pageAt(rpi()), pageAt(rpi() + 1));
    setRightPage(rpi() + 2);
  }
}

void FlippingDoublePageContainer::createPageTurn(PageFold::Way way, QMComponent* page,
                                                 QMComponent* otherSide) {
  const bool forward = way == PageFold::Way::FORWARD;
  const double width = scaledPageWidth();
  way_ = way;
  fold_.emplace(way, width, maxHeight());
  pageTurn_ = stage::make<PageTurn>(*fold_, stage::Rectangle{forward ? width : 0, 0, width, maxHeight()},
                                    *page, *otherSide);
  addChild(pageTurn_);
  setChildrenTakeInput(false);
  framesHeld_ = 0;
  autoMoving_ = false;
  drawFlippingPage(fold_->cornerHeldAt(stage::Pointer::instance().positionIn(*this)));
  // The release may come anywhere, or never, when the app is sent away.
  stage()->addEventListener(stage::PointerEvent::RELEASE, this, &FlippingDoublePageContainer::onRelease);
  stage()->addEventListener(stage::Application::DEACTIVATE, this, &FlippingDoublePageContainer::onRelease);
}

void FlippingDoublePageContainer::onFrame() {
  if (autoMoving_) {
    autoMovePage();
  } else if (pageTurn_) {
    ++framesHeld_;
    drawFlippingPage(fold_->cornerHeldAt(stage::Pointer::instance().positionIn(*this)));
  }
  cornerLeft_->animateMe();
  cornerRight_->animateMe();
}

void FlippingDoublePageContainer::drawFlippingPage(stage::Point corner) {
  cornerPos_ = corner;
  pageTurn_->show(corner);
  if (!binding_) return;
  // The turning page hides it once it has come that far.
  const bool isHidden = (corner.x < scaledPageWidth()) == (way_ == PageFold::Way::FORWARD);
  isHidden ? placeBelow(binding_, pageTurn_) : placeAbove(binding_, pageTurn_);
}

void FlippingDoublePageContainer::onRelease() {
  if (!pageTurn_ || autoMoving_) return;
  autoMoving_ = true;
  autoMoveLeft_ = framesHeld_ < quickTurnMax_
                      ? way_ == PageFold::Way::FORWARD
                      : stage::Pointer::instance().positionIn(*this).x <= scaledPageWidth();
}

void FlippingDoublePageContainer::autoMovePage() {
  const double way = fold_->wayLeft(cornerPos_, autoMoveLeft_);
  drawFlippingPage(fold_->movedOn(cornerPos_, autoMoveLeft_, autoMoveRate_));
  if (way <= autoMoveRate_) endTurn();
}

void FlippingDoublePageContainer::endTurn() {
  autoMoving_ = false;
  removeChild(std::exchange(pageTurn_, nullptr));
  cornerLeft_->play();
  cornerRight_->play();
  autoMoveLeft_ ? setLeftPage(lpi() + 2) : setRightPage(lpi() + 1);
  setChildrenTakeInput(true);
}

void FlippingDoublePageContainer::setLeftPage(int index) {
  swapClearPage(leftPage(), pageAt(index));
  setCurrentPageIndex(index);
  showCorners();
  sendEvent(EVENT_PAGE_CHANGED);
}

void FlippingDoublePageContainer::setRightPage(int index) {
  swapClearPage(rightPage(), pageAt(index));
  showCorners();
  sendEvent(EVENT_PAGE_CHANGED);
}

void FlippingDoublePageContainer::showCorners() {
  cornerLeft_->show(canTurn(PageFold::Way::BACK));
  cornerRight_->show(canTurn(PageFold::Way::FORWARD));
}

void FlippingDoublePageContainer::clearComponentData() {
  for (const auto& corner : {cornerLeft_, cornerRight_}) clearSingleComponent(corner);
  removeChild(std::exchange(pageTurn_, nullptr));
  autoMoving_ = false;
  DoublePageContainer::clearComponentData();
}

}  // namespace common
