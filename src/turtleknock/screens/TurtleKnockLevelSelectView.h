#pragma once

#include "arcade/screens/LevelSelectShell.h"
#include "common/tools/events/CustomEvent.h"

namespace turtleknock {

// Where a world is chosen, and then one of its levels. It opens on the levels of the world that was chosen
// last.
class TurtleKnockLevelSelectView : public arcade::LevelSelectShell {
 public:
  static constexpr const char* LEVEL_SELECTED = "TurtleKnockLevelSelectView.levelSelected";

  bool isShowingLevelSelect() const;
  void goBackToWorldMenu();
  // Anew, with what is known of the student's progress now.
  void changeMenu();

 protected:
  void ripSprites() override;
  void createComponents() override;

 private:
  void onWorldSelected(const common::CustomEvent& event);
  void onLevelSelected(const common::CustomEvent& event);
  void showMenu();

  stage::Ref<common::QMComponent> menu_;
};

}  // namespace turtleknock
