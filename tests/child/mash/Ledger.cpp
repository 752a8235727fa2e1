#include "child/mash/Ledger.h"

#include "arcade/module/ArcadeModule.h"
#include "common/frame/QMLauncher.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/records/UserVO.h"
#include "common/tools/EncryptedStorageTool.h"
#include "common/tools/consts/ArcadeConsts.h"
#include "common/tools/events/ExerciseEvent.h"
#include "customspelling/records/CSModuleVO.h"
#include "stage/values/Json.h"
#include "turtleknock/records/TurtleKnockModuleVO.h"

namespace mash {

using arcade::ArcadeModule;
using common::EncryptedStorageTool;
using common::UserVO;
using stage::Value;

namespace {

// Of a play, in all games.
constexpr int PRICE = common::ArcadeConsts::PENPEN_COST_PER_PLAY;

// Of the student who is signed in: by game, the number of payments, or the key of one without an answer.
std::vector<Value> paidAhead() {
  std::vector<Value> all;
  for (const std::string& key :
       EncryptedStorageTool::keys("paid by " + UserVO::getInstance().schoolAndId() + ":"))
    all.push_back(EncryptedStorageTool::retrieveValue(key));
  return all;
}

// Then the school may have taken the credits, or not.
bool isPaymentOpen() { return std::ranges::any_of(paidAhead(), &Value::isText); }

// One payment buys several rounds of the turtle game.
bool isPaidFor(const std::string& module) {
  using Turtles = turtleknock::TurtleKnockModuleVO;
  if (arcade::ArcadeModuleVO::getInstance().playForFree) return false;
  return module != "TurtleKnockModule" || Turtles::getInstance().tokenBalance == Turtles::NUM_OF_TOKENS - 1;
}

}  // namespace

Ledger::Ledger(visit::Visit& visit, const std::vector<std::string>& students) : visit_(visit) {
  for (const std::string& login : students) {
    const Value before = visit_.account(login);
    accounts_[before.get("id").toInteger()] = {.login = login, .before = before};
  }
  stage::Stage& stage = visit_.runtime().stage();
  stage.addEventListener(common::ExerciseEvent::SHOW_RESULTS, this, &Ledger::onExerciseEnd);
  stage.addEventListener(ArcadeModule::REGISTER_UI_MEDIATOR, this, &Ledger::onRoundBegin);
}

Ledger::Account* Ledger::account() {
  const auto found = accounts_.find(UserVO::getInstance().id());
  return found == accounts_.end() ? nullptr : &found->second;
}

bool Ledger::mayLack() const { return schoolFails_ || !EncryptedStorageTool::keys("outbox").empty(); }

// Exercises of questions say nothing when their last question is marked.
void Ledger::look() {
  const std::string module = visit_.module();
  if (module == "ExerciseResultsModule" || (module == "CompreModule" && visit_.sees("CompreShowResultBtn")))
    onExerciseEnd();
}

void Ledger::onExerciseEnd() {
  Account* own = account();
  if (!own) return;
  const auto& exercise = common::SharedMasterExerciseVO::getInstance();
  auto& ended =
      exercise.custom_spelling().empty() ? own->exercises : own->ownExercises[exercise.customSpellingListId];
  ended.insert(exercise.exerciseAnalyticsTimeStamp);
}

void Ledger::onRoundBegin() {
  Account* own = account();
  if (own && isPaidFor(visit_.module())) own->paid += arcade::ArcadeModuleVO::getInstance().costPerPlay();
}

void Ledger::compare() {
  const Account* own = account();
  if (!own) return;
  const Value school = visit_.account(own->login);
  compareBalance(school);
  compareExercises(*own, school);
  compareLists(school);
  compareProgress(school);
}

void Ledger::compareBalance(const Value& school) {
  if (mayLack()) return;
  if (!isPaymentOpen()) expect("credits", UserVO::getInstance().credits(), school.get("credits").toNumber());
  expect("points", UserVO::getInstance().points(), school.get("points").toNumber());
}

void Ledger::compareExercises(const Account& own, const Value& school) {
  const auto since = [&](const char* name) {
    return school.get(name).toNumber() - own.before.get(name).toNumber();
  };
  expect("finished exercises", double(own.exercises.size()), since("plays"));
  int ahead = 0;
  for (const Value& payments : paidAhead()) ahead += payments.toInteger() * PRICE;
  if (!isPaymentOpen()) expect("credits for plays", own.paid + ahead, since("spent"));
  for (const auto& [id, list] : school.get("lists").members()) {
    const auto ended = own.ownExercises.find(id);
    const double played = ended == own.ownExercises.end() ? 0 : double(ended->second.size());
    expect("games with the list " + list.get("name").text(), played,
           list.get("plays").toNumber() - own.before.get("lists").get(id).get("plays").toInteger());
  }
}

// In the menu of own lists.
void Ledger::compareLists(const Value& school) {
  if (mayLack() || visit_.module() != "CustomSpellingModule" ||
      !visit_.sees("CSListSelectComponent.CreateBtn") || visit_.sees("CSEditListView.SaveBtn"))
    return;
  const auto& shown = customspelling::CSModuleVO::getInstance().listMenuObjsVec;
  expect("own lists", double(shown.size()), double(school.get("lists").members().size()));
  for (const auto& list : shown)
    if (!school.get("lists").has(list.id())) expect("lists called " + list.name(), 1, 0);
}

// In the menus of an arcade game.
void Ledger::compareProgress(const Value& school) {
  const auto* launcher = dynamic_cast<const common::QMLauncher*>(visit_.runtime().stage().childAt(0));
  const auto* game = launcher ? dynamic_cast<const ArcadeModule*>(launcher->curModule()) : nullptr;
  if (mayLack() || !game || game->uiView() || !game->userData() || !game->userData()->isLoaded()) return;
  const std::string& stored = school.get("records").get(game->userData()->key()).text();
  const Value saved = stored.empty() ? Value::record() : stage::json::parse(stored);
  const Value shown = stage::json::parse(game->userData()->encode().get("data").text());
  for (const char* number : {"gamesStarted", "gamesCompleted", "allTimeHighScore"})
    expect(number, shown.get(number).toInteger(), saved.get(number).toInteger());
}

void Ledger::expect(const std::string& what, double here, double atSchool) {
  if (here == atSchool || (mayLack() && here > atSchool) || !fault_.empty()) return;
  fault_ = account()->login + " has " + stage::numberText(here) + " " + what + ", and " +
           stage::numberText(atSchool) + " at school.";
}

}  // namespace mash
