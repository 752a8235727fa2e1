#pragma once

#include "common/widgets/pictures/SpinnerComponent.h"
#include "launcher/menu/nodes/Exercises.h"
#include "launcher/menu/tiles/ExerciseTile.h"

namespace launcher {

// Base of the tiles of exercises that stand on the question server. Until that server has described the
// exercise, there is a spinner in place of the picture.
class QuartzExerciseNodeGraphic : public ExerciseTile {
 public:
  static constexpr const char* LOADING_PANEL = "SubjectNodeMenuView.LoadingPanel";

  // The thumbnail is a sequence of the ripper. The gap is between title and description, in design units.
  QuartzExerciseNodeGraphic(common::SpriteRipper* spriteRipper, const std::string& title,
                            std::string_view thumbnail, double gap = 5);

  // Fills the tile when the node has its description, and the trophy when it has its scores.
  void waitForDataOf(DataMenuNode& node);

 protected:
  virtual void showDescription(const QuartzExerciseNode& node);

 private:
  std::string thumbnail_;
  stage::Ref<common::SpinnerComponent> spinner_ = stage::make<common::SpinnerComponent>();
  stage::Ref<common::FteTextComponent> descriptionText_;
};

}  // namespace launcher
