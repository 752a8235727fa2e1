#pragma once

#include "arcade/screens/ArcadeShell.h"

namespace arcade {

// The bar over a game: a strip with the way back on the left and Pause on the right. A game adds its own
// buttons; what they mean goes to the game manager by sendUIEvent().
class UIShell : public ArcadeShell {
 public:
  static constexpr const char* UI_EVENT = "UIShell.UIEvent";  // {key, body}
  static constexpr const char* PAUSE_BUTTON = "UIShell.PauseButton";
  static constexpr const char* MUTE_BUTTON = "UIShell.MuteButton";

  // With what the game manager has told in a step.
  void update(const stage::Value& values);
  virtual void handleUIPauseGame() {}
  virtual void handleUIResumeGame() {}

 protected:
  static constexpr const char* PAUSE_BTN = "PauseBtnName";
  static constexpr const char* MUTE_BTN = "MuteBtnName";

  void buildStage() override;
  void createUIBackground();
  void createPauseBtn(stage::LibraryClass* asset);
  void onButtonClick(const std::string& buttonName) override;
  virtual void onUpdate(const std::string& /*key*/, const stage::Value& /*value*/) {}

  void sendUIEvent(std::string_view key, const stage::Value& body = {});
};

}  // namespace arcade
