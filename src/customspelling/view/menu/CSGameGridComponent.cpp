#include "customspelling/view/menu/CSGameGridComponent.h"

#include "customspelling/records/CSConsts.h"
#include "customspelling/records/CSModuleVO.h"

namespace customspelling {

CSGameGridComponent::CSGameGridComponent()
    : CSGameTable({.columns = CSConsts::NUM_OF_GAME_GRID_COLS,
                   .spacing = 0,
                   .pieceSize = {CSConsts::UNSCALED_BIG_GAME_ICON_W, CSConsts::UNSCALED_BIG_GAME_ICON_H}}) {}

void CSGameGridComponent::setupCSGameGrid(common::SpriteRipper* spriteRipper, double rowWidth) {
  spriteRipper->ripButton(art("CSGameSelectBtn"), CSGameSelectBtnComponent::TEMPLATE);
  spriteRipper->ripMovieClip(art("CSGameGridTrophy"), CSGameSelectBtnComponent::TROPHY);
  fill(spriteRipper, rowWidth);
  addEventListener(common::ButtonComponent::CLICK, this, &CSGameGridComponent::onClick);
}

stage::Ref<common::QMComponent> CSGameGridComponent::makePiece(const common::SpellingGameObject& game) {
  const std::string icon = std::string(game.gameName) + "_gameGrid";
  pictures()->ripSprite(art(game.iconName), icon);
  const auto button = stage::make<CSGameSelectBtnComponent>();
  button->setupCSGameSelectBtnComponent(pictures(), game.gameId, game.gameName, icon);
  buttons_.push_back(button);
  return button;
}

void CSGameGridComponent::onClick(stage::Event& event) {
  event.stopPropagation();
  if (const auto* button = dynamic_cast<CSGameSelectBtnComponent*>(event.target()))
    sendCustomEvent(LAUNCH_GAME, button->gameId());
}

void CSGameGridComponent::populateGameScores() {
  const CSListObject& list = *CSModuleVO::getInstance().currentListObj;
  for (const auto& button : buttons_) button->updateTrophy(list.retrieveGameTrophy(button->gameId()));
}

}  // namespace customspelling
