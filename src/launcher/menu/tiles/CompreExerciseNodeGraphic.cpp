#include "launcher/menu/tiles/CompreExerciseNodeGraphic.h"

#include "launcher/menu/nodes/Exercises.h"

namespace launcher {

CompreExerciseNodeGraphic::CompreExerciseNodeGraphic(common::SpriteRipper* spriteRipper,
                                                     const std::string& title)
    : QuartzExerciseNodeGraphic(spriteRipper, title, COMPRE_MISSING_THUMB),
      genreText_(addText(titleText().height())) {}

void CompreExerciseNodeGraphic::showDescription(const QuartzExerciseNode& node) {
  QuartzExerciseNodeGraphic::showDescription(node);
  write(*genreText_, dynamic_cast<const CompreExerciseNode&>(node).genre());
}

}  // namespace launcher
