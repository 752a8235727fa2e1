/*
 * Plays the block game from its menu to the end of a round and to the record that is kept, then
 * starts again with blocks of ice. To know when to let go, dropBlocks watches the bodies in the
 * game's shared physics space. The steps depend on each other: the height expected at the end
 * follows from the blocks dropped early on, and the pause has to be closed before the round can
 * run out.
 */
#include "arcade/game/QMGameManager.h"
#include "blockstack/blocks/Block.h"
#include "child/tour/Arcade.h"
#include "common/tools/consts/PopupConsts.h"
#include "stage/input/Keys.h"

namespace tour {

using blockstack::Block;
using common::PopupConsts;
using visit::Visit;

namespace {

constexpr const char* ISLAND = "ArcadeNodeMenuView.BlockStackIsland";
constexpr const char* DROP = "DropButtonName";

// Of the turtle, where the tower stands.
double middleOfTheBack() {
  // The first static body is taken for the turtle, so no other may stand before it in the list.
  for (const auto& body : arcade::QMGameManager::space()->bodies())
    if (body->type() == stage::Body::Type::STATIC) return body->position().x;
  throw std::runtime_error("no turtle");
}

// The block that may not move yet is the one that hangs on the bird. Null means that none is being
// carried, as may be the case between a drop and the next block.
Block* carriedBlock() {
  for (const auto& body : arcade::QMGameManager::space()->bodies())
    if (auto* block = body->entity<Block>(); block && !body->allowMovement()) return block;
  return nullptr;
}

// By the button on a tablet, else by a click on the scene.
void dropBlocks(Visit& visit, int count) {
  constexpr double LEAD = 10;
  const double middle = middleOfTheBack();
  // The wait stands in the loop's head so that `continue` passes through it, too; otherwise the
  // game would stand still while the loop spins.
  for (int dropped = 0; dropped < count; visit.child().wait(stage::Loop::STEP)) {
    const Block* block = carriedBlock();
    // Blocks are expected from the right. With the middle at 400, one at 411 is still waited for,
    // and one at 410 or less is let go.
    if (!block || block->x() > middle + LEAD) continue;
    visit.sees(DROP) ? visit.tap(DROP) : visit.child().click({middle, 500});
    // Gives the block time to come loose, so that the next turn doesn't take it for a new one.
    visit.child().wait(200);
    ++dropped;
  }
  visit.child().wait(1500);
}

const std::vector<Step> STEPS = {
    {"Mia opens the block game", [](Visit& visit) { signInAndOpenArcade(visit, ISLAND); }},
    {"She reads how it is played",
     [](Visit& visit) {
       visit.tap("instructionsBtn");
       visit.awaitText("Page 1 of 4");
       visit.child().wait(300);
     }},
    {"The bird brings the first block",
     [](Visit& visit) {
       payForAPlay(visit);
       visit.child().wait(1000);
     }},
    {"and a tower grows", [](Visit& visit) { dropBlocks(visit, 4); }},
    {"The back key asks before the game that she has paid for is lost",
     [](Visit& visit) {
       visit.child().key(stage::keys::BACK);
       visit.awaitText(PopupConsts::QUIT_ARCADE_QUERY);
       visit.child().wait(300);
     }},
    {"She plays on",
     [](Visit& visit) {
       visit.tap("NoBtnAsset");
       visit.awaitNoText(PopupConsts::QUIT_ARCADE_QUERY);
     }},
    {"In a pause the bird stands in the air",
     [](Visit& visit) {
       while (!carriedBlock()) visit.child().wait(stage::Loop::STEP);
       visit.tap(PAUSE);
       visit.awaitText(PopupConsts::LOBBY_REACTIVATE_ALERT);
       // There is a block, since the step waited for one before the pause. The two places are
       // compared exactly, because even the smallest move means that the pause doesn't hold.
       const double x = carriedBlock()->x();
       visit.child().wait(2000);
       if (carriedBlock()->x() != x) throw std::runtime_error("the bird flies");
     }},
    {"Then blocks fall into the sea until the game is over",
     [](Visit& visit) {
       visit.tap("OkBtnAsset");
       // Nothing is tapped during this time, so it must be long enough for the round to end
       // without the child.
       visit.child().wait(70000);
       visit.awaitText("New Record!");
       visit.awaitText("My Score: 9m");
       visit.child().wait(500);
     }},
    {"Her best tower is kept",
     [](Visit& visit) {
       visit.tap("MenuButton");
       visit.awaitObject(PLAY);
       visit.tap("highScoreBtn");
       visit.awaitText("My High Score: 9m");
       visit.child().wait(500);
     }},
    {"A secret code", [](Visit& visit) { enterSecretCode(visit, "snowcones", "All ice blocks unlocked!"); }},
    {"brings blocks of ice",
     [](Visit& visit) {
       visit.tap("OkBtnAsset");
       visit.child().wait(500);
       payForAPlay(visit);
       dropBlocks(visit, 2);
     }},
};

}  // namespace

static const Entry entry({.name = "BlockStack", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
