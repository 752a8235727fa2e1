/*
 * Enters four places in the list of games, each with its own ways to open it, to tell that it is
 * still open, to make a move and to make a mistake. Opening sends a notification to the launcher;
 * from then on a move looks at the module and the buttons on screen and takes one step, often by
 * chance. That chance comes from the shared stage::Random, so the order in which numbers are drawn
 * decides what a seed plays. As hasEnd is false, main asks at the end whether the app still
 * answers, not whether the game can be finished.
 */
#include "child/driver/Shown.h"
#include "child/mash/Game.h"
#include "child/mash/games/Exercises.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/consts/ExerciseConsts.h"
#include "launcher/App1LauncherFacade.h"
#include "mvc/Facade.h"
#include "shop/view/ShopItemThumbComponent.h"
#include "stage/device/Application.h"
#include "stage/input/Keys.h"

// Where credits are earned or spent without a game that ends.
namespace mash {

namespace {

using F = launcher::App1LauncherFacade;
using visit::Visit;

void load(const char* module) { mvc::Facade::core(F::FACADE_KEY)->sendNotification(module); }

// Needs at least one thing, for with none even index 0 lies outside. The result refers into the
// container, which must live as long as it is used. Five things and a chance of 0.5 give 2.5, cut
// down to index 2.
template <class Things>
const auto& any(const Things& things) {
  const double chance = stage::Random::instance().next();
  return things[static_cast<std::size_t>(chance * static_cast<double>(std::size(things)))];
}

// ---- The shop

constexpr const char* SHELVES[] = {"ShopTypeManager.headwearBtn", "ShopTypeManager.topsBtn",
                                   "ShopTypeManager.bottomsBtn", "ShopTypeManager.suitsBtn",
                                   "ShopRandomiseBtn.RandomiseBtn"};

void buy(Visit& visit) {
  // An item that is already open is dealt with first, and the confirmation before the buy button.
  if (press(visit, {"ShopItemInfoComponent.YesBtn", "ShopItemInfoComponent.BuyBtn"})) return;
  const auto items = driver::shown<shop::ShopItemThumbComponent>(visit.runtime().stage());
  // The test for an empty shelf must come before any(items). With items there, about three moves
  // in ten still go to another shelf or the randomise button.
  if (items.empty() || stage::Random::instance().next() < 0.3) return visit.child().click(any(SHELVES));
  const stage::Rectangle box = any(items)->bounds(visit.runtime().stage());
  visit.child().click(stage::Point{box.x + box.width / 2, box.y + box.height / 2});
}

const GameEntry shop({.name = "shop",
                      .open = [](Visit&) { load(F::LOAD_SHOP_MODULE); },
                      .isOpen = [](Visit& visit) { return visit.module() == "ShopModule"; },
                      .move = buy,
                      .mistake = [](Visit& visit) { visit.child().click(any(SHELVES)); },
                      .hasEnd = false});

// ---- The prize wheel, with its minigames

// As after an exercise, whose menu comes again behind it.
void loadAfterExercise(const char* notification) {
  // Set before the notification goes out, so that whoever handles it already finds this score
  // type.
  common::SharedMasterExerciseVO::getInstance().scoreType = common::ExerciseConsts::FREE_LEARNING;
  load(notification);
}

void openWheel(Visit& visit) {
  // The students are switched in this order, so ada is the last one chosen when the wheel loads.
  for (const char* student : {"mia", "tom", "ada"}) visit.changeStudent(student, R"({"spin":true})");
  loadAfterExercise(F::LOAD_PRIZE_WHEEL_MODULE);
}

void spin(Visit& visit) {
  // Buttons go first; a key is pressed only when none of them could be, left or right at even
  // odds.
  if (press(visit, {"YesBtnAsset", "startBtnName", "contineBtnName", "SpinBtn", "ContinueBtnName"})) return;
  visit.child().key(stage::Random::instance().next() < 0.5 ? stage::keys::LEFT : stage::keys::RIGHT);
}

const GameEntry wheel({.name = "prizewheel",
                       .open = openWheel,
                       .isOpen =
                           [](Visit& visit) {
                             // A minigame counts as the wheel still being open, since spinning
                             // leads into one.
                             const std::string module = visit.module();
                             return module == "PrizeWheelModule" || module == "MinigameModule";
                           },
                       .move = spin,
                       .mistake = [](Visit& visit) { visit.child().key(stage::keys::BACK); },
                       .hasEnd = false});

// ---- The minigames alone, for the way over the wheel is long

void steerAndHit(Visit& visit) {
  if (press(visit, {"startBtnName", "contineBtnName"})) return;
  constexpr int KEYS[] = {stage::keys::LEFT, stage::keys::RIGHT};
  const int key = any(KEYS);
  const stage::Stage& stage = visit.runtime().stage();
  stage::Random& chance = stage::Random::instance();
  // The key stays down during the click and the wait, so that steering and hitting overlap. The
  // same key must be released at the end, or it would remain held in the next move.
  visit.runtime().input().keyboard.keyDown(key);
  // Values in braces are evaluated from left to right, so the first number drawn is x. On a stage
  // of 1024 by 768, 0.5 and 0.25 give the point 512, 192.
  visit.child().click({chance.next() * stage.stageWidth(), chance.next() * stage.stageHeight()});
  visit.child().wait(200);
  visit.runtime().input().keyboard.keyUp(key);
}

// Tells the app that it has lost the focus by dispatching the event directly, so no real window
// has to lose it.
void lookAway(Visit&) {
  stage::Application& application = stage::Application::instance();
  application.dispatchEvent(stage::Event(stage::Application::FOCUS_LOST));
}

const GameEntry minigames({.name = "minigames",
                           .open = [](Visit&) { loadAfterExercise(F::LOAD_MINIGAME_MODULE); },
                           .isOpen = [](Visit& visit) { return visit.module() == "MinigameModule"; },
                           .move = steerAndHit,
                           .mistake = lookAway,
                           .hasEnd = false});

// ---- The teacher's tasks

void doTask(Visit& visit) {
  if (visit.module() != "TaskModule") return playOn(visit);
  // When both names are shown, the first is tapped in half of the moves and the second in a
  // quarter; in the remaining quarter nothing happens. No number is drawn for a name that isn't
  // shown.
  for (const char* exercise : {"Magic e", "Our day at the zoo"})
    if (visit.reads(exercise) && stage::Random::instance().next() < 0.5) return visit.tapText(exercise);
}

const GameEntry tasks({.name = "tasks",
                       .open = [](Visit&) { load(F::LOAD_TASK_MODULE); },
                       .isOpen =
                           [](Visit& visit) {
                             // A task leads into a spelling game and its results, so these modules
                             // still belong to this place.
                             const std::string module = visit.module();
                             return module == "TaskModule" || module == "SpellingModule" ||
                                    module == "ExerciseResultsModule";
                           },
                       .move = doTask,
                       .mistake = [](Visit& visit) { press(visit, {"TMTaskManager.CompleteBtn"}); },
                       .hasEnd = false});

}  // namespace

}  // namespace mash
