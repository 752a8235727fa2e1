/*
 * Holds the question server's description of an exercise and the listeners that wait for it.
 */
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/QuartzExerciseNode.h"

namespace launcher {

void QuartzExerciseNode::populateQuartzData(const stage::Value& metadata) {
  description_ = metadata.get("description").text();
  populatedFromQuartz_ = true;
  // The list is emptied before the first call, so a second reply calls nobody again and a listener
  // may register anew during the loop.
  for (const QuartzListener& listener : std::exchange(quartzListeners_, {})) listener(*this);
}

void QuartzExerciseNode::waitTillQuartzIsPopulated(const QuartzListener& listener) {
  if (populatedFromQuartz_) return listener(*this);
  quartzListeners_.push_back(listener);
}

void QuartzExerciseNode::clearPopulatedData() {
  ExerciseNode::clearPopulatedData();
  populatedFromQuartz_ = false;
  description_.clear();
  // Listeners still waiting are dropped uncalled.
  quartzListeners_.clear();
}

}  // namespace launcher
