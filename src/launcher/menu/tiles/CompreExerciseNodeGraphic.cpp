#include "launcher/menu/tiles/CompreExerciseNodeGraphic.h"

#include "launcher/menu/nodes/Exercises.h"

namespace launcher {

namespace {

// In design units.
constexpr double LINE_OF_GENRE = 20;

}  // namespace

CompreExerciseNodeGraphic::CompreExerciseNodeGraphic(common::SpriteRipper* spriteRipper,
                                                     const std::string& title)
    : QuartzExerciseNodeGraphic(spriteRipper, title, COMPRE_MISSING_THUMB, LINE_OF_GENRE),
      genreText_(addText(titleText().height())) {}

void CompreExerciseNodeGraphic::showDescription(const QuartzExerciseNode& node) {
  QuartzExerciseNodeGraphic::showDescription(node);
  describe(*genreText_, dynamic_cast<const CompreExerciseNode&>(node).genre());
}

}  // namespace launcher
