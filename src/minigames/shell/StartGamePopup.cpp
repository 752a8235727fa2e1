/*
 * Builds the popup in setup: the pages for a computer or a tablet, a Next button where there is
 * more than one page, and a Start button that calls onStart.
 */
#include "minigames/shell/StartGamePopup.h"

namespace minigames {

using common::ButtonComponent;

void InstructionsComponent::nextInstruction() {
  // The pages turn by this call, because defaultStateFunc is empty and does not advance them by
  // itself.
  updateCurAnimFrame();
  updateSkin();
}

void StartGamePopup::setupStartGamePopup(stage::LibraryClass* instructions,
                                         const stage::Callback<>& onStart) {
  spriteRipper->ripButton(instructions, START_GAME_GRAPHIC_NAME);
  const std::string pages =
      START_GAME_GRAPHIC_NAME + std::string(playingOnComputer() ? "_computer" : "_tablet");
  startGameGraphic_ = createAnimatedSprite<InstructionsComponent>(pages, {0, 120});
  centreOnBacking(startGameGraphic_);
  if (startGameGraphic_->hasMoreThanOneFrame()) {
    const auto nextBtn = createButton(NEXT_BTN_NAME, art(NEXT_BTN_NAME), 430, 300);
    nextBtn->addEventListener(ButtonComponent::CLICK, this, [this] { startGameGraphic_->nextInstruction(); });
    nextBtn->enableMe();
  }
  const auto startBtn = createButton(START_BTN_NAME, art(START_BTN_NAME), 0, 370);
  centreOnBacking(startBtn);
  startBtn->addEventListener(ButtonComponent::CLICK, this, [onStart] { onStart(); });
  startBtn->enableMe();
}

void StartGamePopup::centreOnBacking(common::SpriteComponent* component) {
  // Half of the width left over goes on each side: a backing of 800 and a button of 200 give x =
  // 300.
  component->setX((backingComponent->skinWidth() - component->skinWidth()) / 2.0);
}

}  // namespace minigames
