#pragma once

#include "common/frame/LockingPanel.h"
#include "common/widgets/lists/VerticalListComponentTablet.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "tasks/view/TMProgressComponent.h"

namespace tasks {

// The right side of the task menu: the chosen task's name and progress, and below the list of its exercises,
// or a message in its place. All that it shows stands in TaskModuleVO.
class TMExerciseManager : public common::LockingPanel {
 public:
  // A CustomEvent with the TMExerciseObject, which the app can play.
  static constexpr const char* EXERCISE_SELECTED = "TMExerciseManager.ExerciseSelected";

  TMExerciseManager() { isAnimated = true; }

  // Its place must be set before.
  void setupExerciseManagerManager(common::SpriteRipper* spriteRipper);
  void populateListComponent();
  void showExerciseMessage(const std::string& message);
  void clearExerciseMessage();
  // In the header.
  void showTaskName();
  // Takes off the list and the header's content.
  void resetData();
  // The chosen exercise takes taps again, for it has not been started.
  void allowRetry();

 private:
  void updateHeaderText(const std::string& text);
  void createList();
  void clearList();
  void onExerciseSelected();

  stage::Ref<common::StaticSpriteComponent> headerBacking_;
  stage::Ref<common::FteTextComponent> headerText_;
  stage::Ref<TMProgressComponent> progress_;
  stage::Ref<common::StaticSpriteComponent> scrollTrack_;
  stage::Ref<common::VerticalListComponentTablet> list_;
  stage::Ref<common::FteTextComponent> message_;
};

}  // namespace tasks
