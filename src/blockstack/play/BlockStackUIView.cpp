#include "blockstack/play/BlockStackUIView.h"

#include "blockstack/game/BlockStackEvents.h"
#include "common/tools/consts/ColourConsts.h"
#include "common/widgets/text/FteTextComponent.h"

namespace blockstack {

using UI = BlockStackUIEvents;

namespace {

constexpr const char* DROP_BUTTON_NAME = "DropButtonName";
constexpr const char* ROTATE_BUTTON_NAME = "RotateButtonName";
constexpr const char* POWERUP_BUTTON_NAME = "PowerupButtonName";

constexpr double MARGIN = 30;
constexpr double POWERUP_ABOVE_BOTTOM = 200;
constexpr double TEXT_ABOVE_BOTTOM = 20;
constexpr double TEXT_MARGIN = 16;
constexpr std::uint32_t TEXT_BACKING = 0x1F2A44;

struct ButtonEvent {
  std::string_view button;
  const char* event;
};
constexpr ButtonEvent BUTTON_EVENTS[] = {{DROP_BUTTON_NAME, UI::DROP_BUTTON_CLICK},
                                         {ROTATE_BUTTON_NAME, UI::ROTATE_BUTTON_CLICK},
                                         {POWERUP_BUTTON_NAME, UI::POWERUP_BUTTON_CLICK}};

}  // namespace

void BlockStackUIView::buildStage() {
  UIShell::buildStage();
  playingOnComputer() ? createKeyText() : createGameButtons();
}

void BlockStackUIView::createGameButtons() {
  const auto drop = createButton(DROP_BUTTON_NAME, art("DropBtn"));
  alignMCToRight(drop, MARGIN);
  alignMCToBottom(drop, MARGIN);
  const auto rotate = createButton(ROTATE_BUTTON_NAME, art("RotateBtn"));
  alignMCToLeft(rotate, MARGIN);
  alignMCToBottom(rotate, MARGIN);
  const auto powerup = createButton(POWERUP_BUTTON_NAME, art("PowerupBtn"));
  alignMCToRight(powerup, MARGIN);
  alignMCToBottom(powerup, POWERUP_ABOVE_BOTTOM);

  powerupCountDown_ = createAnimatedSprite<PowerupCountDownComponent>(
      PowerupCountDownComponent::CLOCK_ICON_NAME, art("PowerupCountDown"));
  powerupCountDown_->setPlace(powerup->x(), powerup->y());
  powerupCountDown_->setTakesInput(false);
  powerupCountDown_->setChildrenTakeInput(false);
  powerupCountDown_->powerupEnabled();
}

void BlockStackUIView::createKeyText() {
  const auto text = createText("Press Z to slow down, Press X to rotate, Press SPACE to drop.", 0, 0,
                               {.fontSize = 24,
                                .fontName = common::FontConsts::CFF_MIKADO_BOLD,
                                .fontColor = common::ColourConsts::WHITE});
  centreXMC(text);
  alignMCToBottom(text, TEXT_ABOVE_BOTTOM);
  const double edge = TEXT_MARGIN * scaleAmount();
  graphics().fillRounded(
      {text->x() - edge, text->y() - edge / 2, text->width() + 2 * edge, text->height() + edge / 2}, edge,
      edge, TEXT_BACKING, 0.6);
}

void BlockStackUIView::onButtonClick(const std::string& buttonName) {
  for (const ButtonEvent& each : BUTTON_EVENTS)
    if (each.button == buttonName) return sendUIEvent(each.event);
  UIShell::onButtonClick(buttonName);
}

void BlockStackUIView::onUpdate(const std::string& key, const stage::Value& value) {
  if (key == UI::POWERUP_RECHARGE_PROGRESS && powerupCountDown_)
    powerupCountDown_->updatePowerup(static_cast<int>(value.toNumber() * 100));
}

}  // namespace blockstack
