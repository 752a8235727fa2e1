#pragma once

#include "common/widgets/QMView.h"
#include "launcher/toolbar/ToolbarLeftComponent.h"
#include "launcher/toolbar/ToolbarRightComponent.h"

namespace launcher {

// The bar along the top of the launcher's menus. Its two sides slide out from behind the middle when it
// comes.
class ToolbarMainView : public common::QMView {
 public:
  static constexpr const char* EVENT_BACK_BUTTON_PRESSED = "ToolbarMainView.EventBackButtonPressed";
  static constexpr const char* EVENT_TASK_BUTTON_PRESSED = "ToolbarMainView.EventTaskButtonPressed";

  // Frames after which the bar appears, grows and opens.
  static constexpr int DELAY_1 = 10;
  static constexpr int DELAY_2 = 15;
  static constexpr int DELAY_3 = 20;

  ToolbarMainView() { allowedToClearSoundManager = false; }

  void setupMe();

  void updatePointsAndCreditsText() { right_->updatePointsAndCreditsText(); }
  // As in ToolbarRightComponent.
  void startSettingsButtonFadeTimer() { right_->startSettingsButtonFadeTimer(); }
  void forceHideSettingsMenu() { right_->forceHideSettingsMenu(); }

 private:
  // Hides it behind the middle.
  void placeSide(common::QMComponent* side, double x, double shift, double clipWidth, double clipHeight);
  void animateEntrance();
  void tween(DisplayObject* object, double seconds, stage::Easing easing,
             const std::map<std::string, double>& values);

  stage::Ref<stage::Container> bar_;
  stage::Ref<ToolbarLeftComponent> left_;
  stage::Ref<ToolbarRightComponent> right_;
  int frames_ = 0;
};

}  // namespace launcher
