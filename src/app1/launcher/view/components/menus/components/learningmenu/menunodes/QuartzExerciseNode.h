#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/ExerciseNode.h"

namespace launcher {

// Base of the exercises that stand on the question server, which describes them.
class QuartzExerciseNode : public ExerciseNode {
 public:
  using ExerciseNode::ExerciseNode;
  using QuartzListener = stage::Callback<const QuartzExerciseNode&>;

  // Takes what the server says of the exercise, also a second time.
  virtual void populateQuartzData(const stage::Value& metadata);
  // Calls once, as soon as the description is there; that can be now.
  void waitTillQuartzIsPopulated(const QuartzListener& listener);

  const std::string& description() const { return description_; }

  void clearPopulatedData() override;

 private:
  bool populatedFromQuartz_ = false;
  std::string description_;
  std::vector<QuartzListener> quartzListeners_;
};

}  // namespace launcher
