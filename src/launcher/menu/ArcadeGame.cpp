#include "launcher/menu/ArcadeGame.h"

#include <algorithm>
#include <iterator>

#include "common/frame/ModuleTable.h"
#include "common/tools/consts/ArcadeConsts.h"
#include "launcher/App1LauncherFacade.h"

namespace launcher {

namespace {

using common::ArcadeConsts;
using F = App1LauncherFacade;

constexpr ArcadeGame GAMES[] = {
    {ArcadeConsts::TURTLE_KNOCK_TITLE, F::LOAD_TURTLE_KNOCK_MODULE, "ArcadeNodeMenuView.TurtleKnockIsland",
     "ArcadeNodeMenuView.TurtleKnockLabel"},
    {ArcadeConsts::SHEEP_BOUNCE_TITLE, F::LOAD_SHEEP_BOUNCE_MODULE, "ArcadeNodeMenuView.SheepBounceIsland",
     "ArcadeNodeMenuView.SheepBounceLabel"},
    {ArcadeConsts::PENPEN_TITLE, F::LOAD_PENPEN_MODULE, "ArcadeNodeMenuView.PenpenIsland",
     "ArcadeNodeMenuView.PenpenLabel"},
    {ArcadeConsts::BLOCK_STACK_TITLE, F::LOAD_BLOCK_STACK_MODULE, "ArcadeNodeMenuView.BlockStackIsland",
     "ArcadeNodeMenuView.BlockStackLabel"},
};

}  // namespace

std::vector<ArcadeGame> ArcadeGame::built() {
  std::vector<ArcadeGame> games;
  std::copy_if(std::begin(GAMES), std::end(GAMES), std::back_inserter(games), [](const ArcadeGame& game) {
    return common::ModuleTable::getInstance().findLoadedOn(game.loadNotification);
  });
  return games;
}

}  // namespace launcher
