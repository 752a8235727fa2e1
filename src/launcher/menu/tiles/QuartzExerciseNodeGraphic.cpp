/*
 * Shows a tile in two states: a loading panel with a spinner at first, then the thumbnail and
 * description. The owner makes the tile and then calls waitForDataOf(), which registers for
 * description and scores separately, so either may come first.
 */
#include "launcher/menu/tiles/QuartzExerciseNodeGraphic.h"

namespace launcher {

namespace {

// In design units
constexpr double TEXT_X = 200;

}  // namespace

QuartzExerciseNodeGraphic::QuartzExerciseNodeGraphic(common::SpriteRipper* spriteRipper,
                                                     const std::string& title, std::string_view thumbnail,
                                                     double gap)
    : ExerciseTile(spriteRipper, LOADING_PANEL, title, TEXT_X), thumbnail_(thumbnail) {
  // The base has set up the loading panel by now, so this is its middle.
  const stage::Point middle{graphicBtn().width() / 2, graphicBtn().height() / 2};
  spinner_->setupSpinnerComponent(spriteRipper, middle, common::SpinnerComponent::SPINNER_ASSET_BLACK, true);
  addComponent(spinner_);
  descriptionText_ = addText(titleText().height() + gap * scaleAmount(), 3);
}

// Not part of the constructor, because showDescription() is virtual and an override can only run
// once the derived tile is complete. A node of another type keeps the spinner, but still gets its
// trophy.
void QuartzExerciseNodeGraphic::waitForDataOf(DataMenuNode& node) {
  if (auto* exercise = dynamic_cast<QuartzExerciseNode*>(&node))
    exercise->waitTillQuartzIsPopulated({this, &QuartzExerciseNodeGraphic::showDescription});
  trophy().waitForScoresOf(node);
}

void QuartzExerciseNodeGraphic::showDescription(const QuartzExerciseNode& node) {
  clearSingleComponent(spinner_, true);
  describe(*descriptionText_, node.description());
  // Replaces the loading panel, so the thumbnail must be in the ripper by now.
  graphicBtn().setupDefaultLoop(thumbnail_);
}

}  // namespace launcher
