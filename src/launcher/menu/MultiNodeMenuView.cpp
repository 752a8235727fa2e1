#include "launcher/menu/MultiNodeMenuView.h"

#include "launcher/menu/panes/ListDotsComponent.h"
#include "launcher/menu/tiles/FolderProgressComponent.h"

namespace launcher {

namespace {

// In design units
constexpr stage::Point PROGRESS = {400, 204};
// Between the board's left edge and the panes; their upper right corner.
constexpr stage::Point DOTS = {87, 428};

}  // namespace

void MultiNodeMenuView::buildViewTemplate() {
  createBackground(background_);
  const auto progress = stage::make<FolderProgressComponent>(pictures(), *node());
  progress->setPosition(translatePoint(PROGRESS.x, PROGRESS.y, false));
  addComponent(progress);
  createSpinner((LIST.x + LIST.width / 2) * scaleAmount(), (LIST.y + LIST.height / 2) * scaleAmount());
}

void MultiNodeMenuView::populateView() {
  verticalScroll_ = stage::make<common::VerticalGestureMenu>(
      LIST.width * scaleAmount(), LIST.height * scaleAmount(), menuSpacing_ * scaleAmount());
  verticalScroll_->setLockOrientation(common::VerticalGestureMenu::LOCK_START);
  verticalScroll_->setRestsOnItems(true);
  verticalScroll_->setPosition(translatePoint(LIST.x, LIST.y, false));
  addComponent(verticalScroll_);
  for (const auto& folder : node()->childNodes()) {
    const auto pane = createPane(*folder);
    verticalScroll_->addItem(pane, {}, false);
    // The list doesn't animate what stands in it.
    componentsAr.push_back(pane);
  }
  if (!verticalScroll_->scrollLocked()) createDots();
}

void MultiNodeMenuView::createDots() {
  const auto dots = stage::make<ListDotsComponent>(pictures(), verticalScroll_);
  dots->setRotation(90);
  dots->setPosition(translatePoint(DOTS.x, DOTS.y, false));
  addComponent(dots);
}

}  // namespace launcher
