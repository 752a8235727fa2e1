#include "customspelling/view/editor/CSNoteComponent.h"

#include "common/tools/consts/PopupConsts.h"
#include "common/widgets/pictures/AnimatedSpriteComponent.h"
#include "customspelling/view/parts/CSLabel.h"

namespace customspelling {

using common::ColourConsts;

namespace {

constexpr const char* WARNING_ICON = "CSEditListView.WarningIcon";
constexpr const char* WAITING_ICON = "CSEditListView.WaitingIcon";
constexpr double WAITING_ICON_SIZE = 0.6;

// In design units.
constexpr stage::Point ICON_PLACE = {0, 3};
constexpr double TEXT_X = 58;
constexpr double TEXT_WIDTH = 384;
constexpr double TEXT_SIZE = 18;

}  // namespace

void CSNoteComponent::setupCSNoteComponent(common::SpriteRipper* spriteRipper) {
  isAnimated = true;
  drawFrom(spriteRipper);
  spriteRipper->ripMovieClip(art("CSWarningIcon"), WARNING_ICON);
  spriteRipper->ripMovieClip(art("SavingIconAsset_Default"), WAITING_ICON, WAITING_ICON_SIZE,
                             WAITING_ICON_SIZE);
}

void CSNoteComponent::warn(const char* warning) {
  show(WARNING_ICON, warning, ColourConsts::WARNING_RED);
  isWarning_ = true;
}

void CSNoteComponent::clearWarning() {
  if (std::exchange(isWarning_, false)) clearComponents();
}

void CSNoteComponent::tellThatItWaits() {
  if (!isWarning_) show(WAITING_ICON, common::PopupConsts::SAVING_DATA_MSG, ColourConsts::QUEST_BROWN);
}

void CSNoteComponent::clearWaiting() {
  if (!isWarning_) clearComponents();
}

void CSNoteComponent::show(const char* icon, const char* text, std::uint32_t colour) {
  clearComponents();
  createAnimatedSprite(icon, ICON_PLACE);
  common::TextSettings settings = writing(TEXT_SIZE, colour);
  settings.maxWidth = TEXT_WIDTH;
  createText(text, TEXT_X, 0, settings);
  enableMe();
}

}  // namespace customspelling
