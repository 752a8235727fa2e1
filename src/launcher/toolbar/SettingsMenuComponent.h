#pragma once

#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace launcher {

// The menu below the toolbar's settings button: sign-out, two switches that hold until the app ends, and the
// version.
class SettingsMenuComponent : public common::QMComponent {
 public:
  static constexpr const char* SHOW_LOGOUT_QUERY_POPUP = "SettingsMenuView.showLogoutQueryPopup";
  // Something was tapped.
  static constexpr const char* START_FADE_TIMER = "SettingsMenuView.startFadeTimer";

  void setupMe(common::SpriteRipper* spriteRipper);

  const common::StaticSpriteComponent* background() const { return background_; }

 private:
  // An entry with a switch beside it: two pictures in one place, one of them shown. Their left half switches
  // on, their right half off.
  struct Switch {
    stage::Ref<common::ButtonComponent> button;
    stage::Ref<common::ButtonComponent> on;
    stage::Ref<common::ButtonComponent> off;
    bool (*isOn)();
    void (*set)(bool on);
  };

  stage::Ref<common::ButtonComponent> createEntry(const std::string& name, double x, double y);
  void onTap(const stage::Event& event);
  void showSwitches();

  stage::Ref<common::StaticSpriteComponent> background_;
  stage::Ref<common::ButtonComponent> logoutButton_;
  std::vector<Switch> switches_;
};

}  // namespace launcher
