#include "launcher/menu/islands/ArcadeNodeMenuView.h"

namespace launcher {

void ArcadeNodeMenuView::rip(common::SpriteRipper& spriteRipper) {
  for (const ArcadeGame& game : ArcadeGame::built())
    for (const char* name : {game.island, game.label}) spriteRipper.ripMovieClip(art(name), name);
}

void ArcadeNodeMenuView::populateView() {
  for (const ArcadeGame& game : games_) createFloatingIslandSelectionComponent(game.island, game.label);
  updateIslandPositions(false);
}

void ArcadeNodeMenuView::onFloatingIslandSelected(int index) {
  sendCustomEvent(LOAD_ARCADE_GAME, games_[index].title);
}

}  // namespace launcher
