#pragma once

#include "common/widgets/popups/PopupShell.h"

namespace minigames {

// How a minigame went.
class EndGamePopup : public common::PopupShell {
 public:
  static constexpr const char* END_GAME_NAME = "endGameName";
  static constexpr const char* END_GAME_GRAPHIC_NAME = "endGameGraphicString";
  static constexpr const char* CONTINUE_BTN_NAME = "contineBtnName";

  // The picture for the level stands at that frame of the achievement; none for -1.
  void setupEndGamePopup(stage::LibraryClass* achievement, const std::string& scoreText,
                         const std::string& timeText, int level, const stage::Callback<>& onContinue);

 protected:
  void createBacking(stage::LibraryClass*) override { PopupShell::createBacking(art(END_GAME_NAME)); }

 private:
  void showAchievement(stage::LibraryClass* achievement, int level);
};

}  // namespace minigames
