#pragma once

#include "common/widgets/odometer/OdometerComponent.h"
#include "launcher/toolbar/SettingsMenuComponent.h"

namespace launcher {

// The right side of the main toolbar: credits, points, the tasks button and the settings button with its
// drop-down menu.
class ToolbarRightComponent : public common::QMComponent {
 public:
  static constexpr double TW_SETTINGS_MENU_FADE_DUR = 0.2;

  // The cover lies between the toolbar and the screen while the settings menu is open: a tap there closes the
  // menu and does nothing else.
  void setupMe(common::SpriteRipper* spriteRipper, const stage::Ref<stage::Container>& cover);
  // Of the picture, whatever hangs out of it.
  double barWidth() const;

  // Also when a counter still rolls to an older value.
  void updatePointsAndCreditsText();

  // The student has used the settings menu: it closes soon, not at its first time.
  void startSettingsButtonFadeTimer();
  // At once, without sliding.
  void forceHideSettingsMenu();

 private:
  struct Counter {
    stage::Ref<common::OdometerComponent> digits;
    stage::Ref<common::StaticSpriteComponent> icon;
  };

  Counter createCounter(const char* icon, int value);
  void createSettingsMenu();
  void arrangeCounters();
  // Right to left; gives the place of the icon.
  double arrange(const Counter& counter, double right);

  void onSettingsButtonClick();
  void onPressElsewhere();
  void openSettingsMenu();
  void closeSettingsMenu();
  void closeSettingsMenuIn(double milliseconds);
  double hiddenY() const;

  stage::Ref<stage::Container> cover_;
  stage::Ref<common::StaticSpriteComponent> bar_;
  stage::Ref<common::ButtonComponent> tasksButton_;
  stage::Ref<common::ButtonComponent> settingsButton_;
  Counter credits_;
  Counter points_;
  stage::Ref<common::StaticSpriteComponent> notch_;
  stage::Ref<SettingsMenuComponent> settingsMenu_;
  stage::Ref<common::QMTimer> closeTimer_;
  bool settingsMenuIsShowing_ = false;
};

}  // namespace launcher
