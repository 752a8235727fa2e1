#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"
#include "common/widgets/popups/PopupShell.h"

namespace minigames {

// How a minigame is played, one picture a page. A computer has keys where a tablet is touched.
class InstructionsComponent : public common::AnimatedSpriteComponent {
 public:
  // After the last page the first one again.
  void nextInstruction();
  bool hasMoreThanOneFrame() const { return getTotalFrames() > 1; }

 protected:
  void defaultStateFunc() override {}
};

// Shows the instructions of a minigame until the student presses Start.
class StartGamePopup : public common::PopupShell {
 public:
  static constexpr const char* START_GAME_NAME = "startGameName";
  static constexpr const char* START_GAME_GRAPHIC_NAME = "startGameGraphicString";
  static constexpr const char* START_BTN_NAME = "startBtnName";
  static constexpr const char* NEXT_BTN_NAME = "nextBtnName";

  void setupStartGamePopup(stage::LibraryClass* instructions, const stage::Callback<>& onStart);

 protected:
  void createBacking(stage::LibraryClass*) override { PopupShell::createBacking(art(START_GAME_NAME)); }

 private:
  void centreOnBacking(common::SpriteComponent* component);

  stage::Ref<InstructionsComponent> startGameGraphic_;
};

}  // namespace minigames
