#include "launcher/menu/MultiNodeMenuView.h"

#include "launcher/menu/tiles/FolderProgressComponent.h"

namespace launcher {

namespace {

// In design units
constexpr stage::Point PROGRESS = {400, 204};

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
  keepPlaceOf(verticalScroll_);
}

}  // namespace launcher
