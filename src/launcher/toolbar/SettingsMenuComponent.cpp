#include "launcher/toolbar/SettingsMenuComponent.h"

#include "common/records/FlashVarsVO.h"
#include "common/records/QMStaticVars.h"
#include "common/tools/sound/SoundManager.h"
#include "stage/input/Pointer.h"

namespace launcher {

using common::ButtonComponent;
using common::QMStaticVars;
using common::SoundManager;

namespace {

constexpr double BTN_X = 25;
constexpr double TOGGLE_X = 170;
constexpr double LOGOUT_Y = 30;
constexpr double SOUND_Y = 72;
constexpr double SOUND_TOGGLE_Y = 70;
constexpr double HELP_Y = 113;
constexpr double HELP_TOGGLE_Y = 117;
constexpr double VERSION_X = 30;
constexpr double VERSION_Y = 165;
constexpr double VERSION_WIDTH = 257;

bool hasSound() { return !SoundManager::getInstance().soundEffectsAreMuted(); }
void setSound(bool on) {
  on ? SoundManager::getInstance().unmuteSoundEffects() : SoundManager::getInstance().muteSoundEffects();
}

bool isLeftHalfTapped(const ButtonComponent& button) {
  return button.fromStage(stage::Pointer::instance().position()).x < button.skinWidth() / 2.0;
}

}  // namespace

void SettingsMenuComponent::setupMe(common::SpriteRipper* spriteRipper) {
  isAnimated = true;
  drawFrom(spriteRipper);
  background_ = createStaticSprite("SettingsMenuView.Background", art("SettingsMenuView.Background"));
  logoutButton_ = createEntry("SettingsMenuView.LogoutButton", BTN_X, LOGOUT_Y);
  switches_ = {{createEntry("SettingsMenuView.SoundButton", BTN_X, SOUND_Y),
                createEntry("SettingsMenuView.SoundToggleOn", TOGGLE_X, SOUND_TOGGLE_Y),
                createEntry("SettingsMenuView.SoundToggleOff", TOGGLE_X, SOUND_TOGGLE_Y), hasSound, setSound},
               {createEntry("SettingsMenuView.HelpButton", BTN_X, HELP_Y),
                createEntry("SettingsMenuView.HelpToggleOn", TOGGLE_X, HELP_TOGGLE_Y),
                createEntry("SettingsMenuView.HelpToggleOff", TOGGLE_X, HELP_TOGGLE_Y),
                QMStaticVars::autoShowExerciseInstructions, QMStaticVars::setAutoShowExerciseInstructions}};
  for (const Switch& each : switches_) each.button->doubleClickIsOne = true;
  showSwitches();
  createText("Version: " + common::FlashVarsVO::getInstance().appVersionNum(), VERSION_X, VERSION_Y,
             {.fontSize = 15, .maxWidth = VERSION_WIDTH, .fontName = common::FontConsts::CFF_GOTHAM});
  addEventListener(ButtonComponent::CLICK, this, &SettingsMenuComponent::onTap);
}

stage::Ref<ButtonComponent> SettingsMenuComponent::createEntry(const std::string& name, double x, double y) {
  return createButton(name, art(name), x, y);
}

void SettingsMenuComponent::onTap(const stage::Event& event) {
  if (event.target() == logoutButton_) sendEvent(SHOW_LOGOUT_QUERY_POPUP);
  for (const Switch& each : switches_) {
    if (event.target() == each.button) each.set(!each.isOn());
    for (const ButtonComponent* picture : {each.on.get(), each.off.get()})
      if (event.target() == picture) each.set(isLeftHalfTapped(*picture));
  }
  showSwitches();
  sendEvent(START_FADE_TIMER);
}

void SettingsMenuComponent::showSwitches() {
  for (const Switch& each : switches_) {
    each.on->setVisible(each.isOn());
    each.off->setVisible(!each.isOn());
  }
}

}  // namespace launcher
