#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/QuartzExerciseNode.h"

namespace launcher {

// An exercise on an extract, of which the menu shows a picture and the genre.
class CompreExerciseNode : public QuartzExerciseNode {
 public:
  using QuartzExerciseNode::QuartzExerciseNode;

  void populateQuartzData(const stage::Value& metadata) override;

  // The picture's name, in the normal form of common::StringTool. Empty for none.
  const std::string& image() const { return image_; }
  const std::string& genre() const { return genre_; }

 private:
  std::string image_;
  std::string genre_;
};

}  // namespace launcher
