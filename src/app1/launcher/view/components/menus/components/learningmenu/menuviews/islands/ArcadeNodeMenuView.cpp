/*
 * Shows one floating island for each arcade game and, when one is selected, sends the key of that
 * game in an event. Both steps rest on the same table.
 */
#include "learningmenu/menuviews/islands/ArcadeNodeMenuView.h"

#include "common/consts/ArcadeConsts.h"

namespace launcher {

using common::ArcadeConsts;

namespace {

// The key goes out with the event; the other two name the art of the island and its label.
struct Game {
  const char* key;
  const char* island;
  const char* label;
};
// The index of a selected island is used as the position in this table, so islands must be created
// in table order, one for each row.
constexpr Game GAMES[] = {
    {ArcadeConsts::TURTLE_KNOCK_TITLE, "ArcadeNodeMenuView.TurtleKnockIsland",
     "ArcadeNodeMenuView.TurtleKnockLabel"},
    {ArcadeConsts::SHEEP_BOUNCE_TITLE, "ArcadeNodeMenuView.SheepBounceIsland",
     "ArcadeNodeMenuView.SheepBounceLabel"},
    {ArcadeConsts::PENPEN_TITLE, "ArcadeNodeMenuView.PenpenIsland", "ArcadeNodeMenuView.PenpenLabel"},
    {ArcadeConsts::BLOCK_STACK_TITLE, "ArcadeNodeMenuView.BlockStackIsland",
     "ArcadeNodeMenuView.BlockStackLabel"},
};

}  // namespace

void ArcadeNodeMenuView::populateView() {
  for (const Game& game : GAMES) createFloatingIslandSelectionComponent(game.island, game.label);
  updateIslandPositions(false);
}

void ArcadeNodeMenuView::onFloatingIslandSelected(int index) {
  sendCustomEvent(LOAD_ARCADE_GAME, GAMES[index].key);
}

}  // namespace launcher
