#include "arcade/game/QMGameManager.h"
#include "child/mash/Game.h"
#include "launcher/App1LauncherFacade.h"
#include "mvc/Facade.h"
#include "sheepbounce/characters/PlayerEntity.h"

namespace mash {

namespace {

using F = launcher::App1LauncherFacade;
using visit::Visit;

constexpr const char* PAUSE = "PauseBtnName";
constexpr const char* REPLAY = "ReplayButton";

struct ArcadeGame {
  const char* name;
  const char* module;
  const char* loadNotification;
  // What the child does while a round is played.
  Game::Action play;
};

void pressAndWait(Visit& visit, std::initializer_list<const char*> buttons) {
  if (press(visit, buttons)) visit.child().wait(500);
}

// From the menus into a round, which is paid for; then the round itself.
void move(Visit& visit, const ArcadeGame& game) {
  if (visit.sees(PAUSE)) return game.play(visit);
  pressAndWait(visit,
               {"TKLevelSelectBtn1", "TurtleKnock.World01Btn", "levelSelectBtn", "startBtn", "backBtn"});
  pressAndWait(visit, {"YesBtnAsset"});
}

void dropBlock(Visit& visit) {
  const stage::Stage& stage = visit.runtime().stage();
  visit.child().click({stage.stageWidth() / 2., stage.stageHeight() / 2.});
}

void liftSheep(Visit& visit) {
  for (const auto& body : arcade::QMGameManager::space()->bodies())
    if (body->entity<sheepbounce::PlayerEntity>())
      return visit.child().click({body->position().x, body->position().y + 20});
}

void flap(Visit& visit) {
  visit.child().press();
  visit.child().wait(200);
  visit.child().release();
}

void fire(Visit& visit) { visit.child().click("TurtleKnockUIView.fireBtnAssetKey"); }

GameEntry enter(const ArcadeGame& game) {
  return GameEntry(
      {.name = game.name,
       .open = [game](Visit&) { mvc::Facade::core(F::FACADE_KEY)->sendNotification(game.loadNotification); },
       .isOpen = [game](Visit& visit) { return visit.module() == game.module; },
       .move = [game](Visit& visit) { move(visit, game); },
       .mistake = [](Visit& visit) { pressAndWait(visit, {PAUSE}); },
       .again = REPLAY,
       .leave = "MenuButton"});
}

const GameEntry entries[] = {
    enter({"blockstack", "BlockStackModule", F::LOAD_BLOCK_STACK_MODULE, dropBlock}),
    enter({"penpen", "PenpenModule", F::LOAD_PENPEN_MODULE, flap}),
    enter({"sheepbounce", "SheepBounceModule", F::LOAD_SHEEP_BOUNCE_MODULE, liftSheep}),
    enter({"turtleknock", "TurtleKnockModule", F::LOAD_TURTLE_KNOCK_MODULE, fire}),
};

}  // namespace

}  // namespace mash
