#pragma once

#include "arcade/module/ArcadeModule.h"

namespace penpen {

class PenpenGameView;

// The penguin game: a penguin with a jetpack, who flies as long as somebody presses.
class PenpenModule : public arcade::ArcadeModule {
 public:
  static constexpr const char* NAME = "PenpenModule";
  static constexpr const char* START_NEXT_LEVEL = "PenpenModule.startNextLevel";
  static constexpr const char* REPLAY_BTN_CLICK = "PenpenModule.replayBtnClick";

  PenpenModule();

  // Also between two levels, where the play that was paid for goes on.
  bool isPlaying() const override;

  // With what the game manager tells of the end.
  void showGameOverPopup(const stage::Value& results);
  void showLevelCompletePopup(const stage::Value& results);
  void showGameCompletePopup();

 protected:
  void setupFacade() override;
  void createCurView(const stage::Ref<common::QMView>& newView) override;

 private:
  // None while a menu is shown.
  PenpenGameView* game() const;
};

}  // namespace penpen
