#pragma once

#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "tasks/requests/TMExerciseObject.h"

namespace tasks {

// A row of the exercise list: whether the exercise is done, its trophy, its title and its subject. One that
// the app can't play is veiled and says so.
class TMExerciseSelectBtnComponent : public common::ButtonComponent {
 public:
  // As wide as the screen allows, in design units.
  static double rowWidth();
  static void ripArt(common::SpriteRipper& spriteRipper);

  // The index counts the exercises of TaskModuleVO.
  void setupTMExerciseSelectBtnComponent(common::SpriteRipper* spriteRipper, int index,
                                         const stage::Ref<TMExerciseObject>& exercise);

  TMExerciseObject* tmExerciseObj() const { return tmExerciseObj_; }

  // The trophy becomes a play or replay sign under the pointer.
  void gotoDefaultFrame() override;
  void clearComponentData() override;

 protected:
  void gotoRollOverFrame() override;
  void gotoMouseDownFrame() override;

 private:
  void createTrophy();
  void createLabel();
  void createMarker();
  double leftOfRightEdge(const common::QMComponent& marker) const;

  stage::Ref<TMExerciseObject> tmExerciseObj_;
  double labelX_ = 0;
  // Play or replay; none on a row that can't be played.
  stage::Ref<common::StaticSpriteComponent> sign_;
};

}  // namespace tasks
