/*
 * Builds the results screen from the current list in CSModuleVO: its name, two buttons and the
 * grid of games. The mediator calls setupMe, which must run before a click is handled, since
 * onClick asks the grid for its scores. The view opens nothing itself but only sends an event for
 * what was clicked.
 */
#include "customspelling/view/results/CSResultsView.h"

#include "customspelling/records/CSConsts.h"
#include "customspelling/records/CSModuleVO.h"

namespace customspelling {

namespace {

constexpr const char* BACK_BTN = "CSResultsView.BackBtn";
constexpr const char* SHARE_BTN = "CSResultsView.ShareBtn";

constexpr double NAME_WIDTH = 650;
constexpr double NARROW_NAME_WIDTH = 600;
constexpr double GRID_Y = 174;

}  // namespace

void CSResultsView::setupMe() {
  createBackground(art("CSBacking"));
  writeListName(CSModuleVO::getInstance().currentListObj->name(), NAME_WIDTH, NARROW_NAME_WIDTH);
  centreListName();
  createButton(BACK_BTN, art("CSBackBtn"), 30, 54);
  createButton(SHARE_BTN, art("CSShareBtn"), 30, 658);
  grid_ = stage::make<CSResultsGridComponent>();
  // The grid gets the stage width without the two margins, and is placed at the left one.
  grid_->setupCSResultsGrid(
      spriteRipper, unscaledStageWidth() - CSConsts::UNSCALED_LEFT_MARGIN - CSConsts::UNSCALED_RIGHT_MARGIN);
  grid_->setPosition(placeOnGround(CSConsts::UNSCALED_LEFT_MARGIN, GRID_Y));
  addComponent(grid_);
  addEventListener(common::ButtonComponent::CLICK, this, &CSResultsView::onClick);
  enable();
}

void CSResultsView::onClick(const stage::Event& event) {
  const auto* button = dynamic_cast<const common::ButtonComponent*>(event.target());
  // The listener is on the whole view, so the target may be something other than a button.
  if (!button) return;
  if (button->name() == BACK_BTN) sendEvent(LOAD_MAIN_MENU);
  // With no attempt in any game there is nothing to share, so an alert is asked for in place of
  // the popup.
  if (button->name() == SHARE_BTN)
    sendEvent(grid_->haveRecordedAtLeastOneScore() ? SHOW_SHARE_RESULTS_POPUP : SHOW_NO_SCORES_POPUP);
}

}  // namespace customspelling
