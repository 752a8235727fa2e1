/*
 * Adds the genre and, where there is one, a picture of the exercise to the tile, as soon as its
 * description has come.
 */
#include "launcher/menu/tiles/CompreExerciseNodeGraphic.h"

#include "launcher/menu/nodes/Exercises.h"
#include "stage/library/Library.h"

namespace launcher {

namespace {

// In design units.
constexpr double LINE_OF_GENRE = 20;

}  // namespace

// The wider gap of 20 leaves a line free between title and description, and the genre goes there,
// directly below the title.
CompreExerciseNodeGraphic::CompreExerciseNodeGraphic(common::SpriteRipper* spriteRipper,
                                                     const std::string& title)
    : QuartzExerciseNodeGraphic(spriteRipper, title, COMPRE_MISSING_THUMB, LINE_OF_GENRE),
      genreText_(addText(titleText().height())) {}

void CompreExerciseNodeGraphic::showDescription(const QuartzExerciseNode& node) {
  // Goes first, since it sets the general thumbnail. That one remains when the exercise names no
  // image or the library doesn't have it.
  QuartzExerciseNodeGraphic::showDescription(node);
  // Throws std::bad_cast for any other type of node, so this tile must wait only for a
  // CompreExerciseNode.
  const auto& exercise = dynamic_cast<const CompreExerciseNode&>(node);
  describe(*genreText_, exercise.genre());
  if (exercise.image().empty()) return;
  const std::string name = "assets.comprethumbs." + exercise.image();
  const stage::Ref<stage::LibraryClass> picture = stage::Library::instance().find(name);
  if (!picture) return;
  // The picture is ripped under its library name, and the loop is then chosen by the same name.
  graphicBtn().spriteRipper()->ripMovieClip(picture, name, 1, 1, false);
  graphicBtn().setupDefaultLoop(name);
}

}  // namespace launcher
