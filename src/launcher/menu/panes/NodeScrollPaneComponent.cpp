/*
 * Builds the frame of a tile pane: the header, a spinner centred on the area of the first row, and
 * then the request for the folder's data. Places are scaled to stage pixels here, while font size
 * and text width go in as design units.
 */
#include "launcher/menu/panes/NodeScrollPaneComponent.h"

#include "common/widgets/text/FteTextComponent.h"
#include "launcher/menu/tiles/FolderProgressComponent.h"

namespace launcher {

namespace {

// In design units
constexpr double HEADER_HEIGHT = 56;
constexpr double TITLE_Y = 12;
constexpr double TITLE_WIDTH = 540;
// The buttons of the last tile stand out beside it.
constexpr double PROGRESS_X = 554;

}  // namespace

void NodeScrollPaneComponent::buildViewTemplate() {
  if (layout_.showTitle) createTitle();
  if (layout_.showProgress) createProgress();
  createSpinner(layout_.maskWidth / 2 * scaleAmount(), rowY() + layout_.maskHeight / 2 * scaleAmount());
  // Asked for last, so that the header and spinner already stand when the data comes, however soon
  // that is.
  node()->requestNodeMenuData();
}

void NodeScrollPaneComponent::createTitle() {
  const auto title = stage::make<common::FteTextComponent>(0, 0, false, 1);
  title->setAutoTruncate(true);
  title->createTextFromString(
      node()->title(), {.fontSize = 25, .maxWidth = TITLE_WIDTH, .fontName = common::FontConsts::CFF_GOTHAM});
  title->setY(TITLE_Y * scaleAmount());
  addComponent(title);
}

void NodeScrollPaneComponent::createProgress() {
  const auto progress = stage::make<FolderProgressComponent>(pictures(), *node());
  progress->setX(PROGRESS_X * scaleAmount());
  addComponent(progress);
}

// With a title the tiles begin 56 design units down. Without one they begin at 0, even if the
// progress is shown.
double NodeScrollPaneComponent::rowY() const { return layout_.showTitle ? HEADER_HEIGHT * scaleAmount() : 0; }

}  // namespace launcher
