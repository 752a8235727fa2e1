/*
 * Builds the strip and its two buttons, and turns clicks into events by the button's name, leaving
 * unknown names to ArcadeShell. Updates go member by member to onUpdate(), which does nothing
 * unless a game's bar overrides it.
 */
#include "arcade/play/UIShell.h"

namespace arcade {

namespace {

constexpr double BTN_Y = 5;
constexpr double BTN_MARGIN = 21;

}  // namespace

void UIShell::buildStage() {
  createUIBackground();
  createBackBtn(art("HUDBackBtn"), BTN_MARGIN, BTN_Y);
  alignMCToLeft(childNamed(BACK_BTN), BTN_MARGIN);
  createPauseBtn(art("HUDPauseBtn"));
}

void UIShell::createUIBackground() {
  const auto strip = createStaticSprite("BackgroundName", art("UiHUDBackground"));
  centreXMC(strip);
  alignMCToTop(strip);
}

void UIShell::createPauseBtn(stage::LibraryClass* asset) {
  alignMCToRight(createButton(PAUSE_BTN, asset, 0, BTN_Y), BTN_MARGIN);
}

void UIShell::onButtonClick(const std::string& buttonName) {
  if (buttonName == PAUSE_BTN) return sendEvent(PAUSE_BUTTON);
  // buildStage() makes no mute button, so this answers only for a bar that creates one under the
  // name MUTE_BTN.
  if (buttonName == MUTE_BTN) return sendEvent(MUTE_BUTTON);
  ArcadeShell::onButtonClick(buttonName);
}

void UIShell::sendUIEvent(std::string_view key, const stage::Value& body) {
  sendCustomEvent(UI_EVENT, stage::Record{{"key", key}, {"body", body}});
}

void UIShell::update(const stage::Value& values) {
  for (const auto& [key, value] : values.members()) onUpdate(key, value);
}

}  // namespace arcade
