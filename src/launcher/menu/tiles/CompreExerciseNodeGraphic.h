#pragma once

#include "launcher/menu/tiles/QuartzExerciseNodeGraphic.h"

namespace launcher {

// An exercise on an extract, with the genre below its title and a picture of its own where there is one.
class CompreExerciseNodeGraphic : public QuartzExerciseNodeGraphic {
 public:
  static constexpr const char* COMPRE_MISSING_THUMB = "CompreNodeMenuView.CompreMissingThumb";

  CompreExerciseNodeGraphic(common::SpriteRipper* spriteRipper, const std::string& title);

 protected:
  void showDescription(const QuartzExerciseNode& node) override;

 private:
  stage::Ref<common::FteTextComponent> genreText_;
};

}  // namespace launcher
