#pragma once

#include "common/widgets/QMComponent.h"
#include "common/widgets/text/FteTextComponent.h"

namespace tasks {

// How much of a task is done, and the bonus credits that wait at its end.
class TMProgressComponent : public common::QMComponent {
 public:
  void setupProgressComponent(common::SpriteRipper* spriteRipper);
  // The bar fills anew from its beginning.
  void updateProgress(int doneExercises, int exercises);

 private:
  // Uncovers the filling.
  stage::Ref<stage::Container> mask_;
  stage::Ref<stage::Tween> growth_;
  stage::Ref<common::FteTextComponent> bonusText_;
  stage::Ref<common::FteTextComponent> progressText_;
};

}  // namespace tasks
