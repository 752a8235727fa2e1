#include "child/visit/Visit.h"

#include <stdexcept>

#include "common/frame/QMLauncher.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/Singletons.h"
#include "common/tools/consts/ExerciseConsts.h"
#include "common/tools/events/ITextTarget.h"
#include "common/widgets/text/FteInputTextComponent.h"
#include "launcher/App1LauncherFacade.h"
#include "main/App.h"
#include "server/visitor/Pupil.h"
#include "stage/input/Keys.h"
#include "stage/values/Json.h"

namespace visit {

namespace {

constexpr double LONGEST_WAIT = 20'000;
constexpr int SPELLING_LIST = 506;
constexpr double USUAL_HEIGHT = 768;

// None when no such text is shown.
const stage::DisplayObject* labelBelow(const stage::Container& parent, std::string_view text) {
  for (int i = parent.childCount() - 1; i >= 0; --i) {
    const stage::DisplayObject* child = parent.childAt(i);
    if (!child->visible()) continue;
    if (const auto* label = dynamic_cast<const common::ITextTarget*>(child); label && label->text() == text)
      return child;
    if (const auto* below = dynamic_cast<const stage::Container*>(child))
      if (const stage::DisplayObject* label = labelBelow(*below, text)) return label;
  }
  return nullptr;
}

}  // namespace

Visit::Visit(const stage::StartOptions& options, std::vector<std::string> schoolOptions,
             bool beginsWithoutNetwork)
    : school_(std::move(schoolOptions)), runtime_(options), child_(runtime_) {
  if (beginsWithoutNetwork) loseNetwork();
  app::open(runtime_, school_.settings());
}

Visit::~Visit() {
  mvc::Facade::removeCore(launcher::App1LauncherFacade::FACADE_KEY);
  common::Singletons::reset();
}

bool Visit::reads(std::string_view text) { return labelBelow(runtime_.stage(), text); }

std::string Visit::module() {
  const auto* launcher = dynamic_cast<const common::QMLauncher*>(runtime_.stage().childAt(0));
  return launcher && launcher->curModule() ? launcher->curModule()->lobbyName() : "";
}

std::string Visit::typedInto(std::string_view name) const {
  const auto* field = dynamic_cast<const common::FteInputTextComponent*>(child_.find(name));
  return field ? field->text() : "";
}

void Visit::awaitText(std::string_view text) {
  await(text, [&] { return reads(text); });
}

void Visit::awaitObject(std::string_view name) {
  await(name, [&] { return sees(name); });
}

void Visit::tap(std::string_view name) {
  awaitObject(name);
  child_.click(name);
}

void Visit::tapText(std::string_view text) {
  awaitText(text);
  const stage::Rectangle box = labelBelow(runtime_.stage(), text)->bounds(runtime_.stage());
  child_.click(stage::Point{box.x + box.width / 2, box.y + box.height / 2});
}

void Visit::reachTile(std::string_view name) {
  const double size = runtime_.stage().stageHeight() / USUAL_HEIGHT;
  // The button of the tasks may cover the right end of the scroll.
  const stage::Point place{runtime_.stage().stageWidth() / 2.0 - 100 * size, 640 * size};
  const double free = 130 * size;
  const double longestPull = 200 * size;
  awaitObject(name);
  child_.wait(2000);
  double last = 0;
  for (int pulls = 0; pulls < 12; ++pulls) {
    const stage::Rectangle box = child_.find(name)->bounds(runtime_.stage());
    const double way = box.x + box.width / 2 - place.x;
    // At an end of the scroll it comes no nearer.
    if (std::abs(way) < free || std::abs(way - last) < 1) return;
    last = way;
    const double pull = std::clamp(way, -longestPull, longestPull);
    child_.drag({place.x + pull / 2, place.y}, {place.x - pull / 2, place.y}, 300);
    child_.wait(1000);
  }
  throw std::runtime_error("this tile can't be reached: " + std::string(name));
}

void Visit::reachIsland(std::string_view name) {
  const double width = runtime_.stage().stageWidth();
  const double middle = runtime_.stage().stageHeight() / 2.0;
  awaitObject(name);
  child_.wait(1500);
  for (int flicks = 0; flicks < 6; ++flicks) {
    const stage::Rectangle box = child_.find(name)->bounds(runtime_.stage());
    if (box.x + box.width / 2 < 0.9 * width) return;
    child_.drag({width * 0.7, middle}, {width * 0.3, middle}, 150);
    child_.wait(1500);
  }
  throw std::runtime_error("this island can't be reached: " + std::string(name));
}

void Visit::logIn(const std::string& name, const std::string& password) {
  for (const auto& [field, text] : {std::pair("Username", name), std::pair("Password", password)}) {
    tap(field);
    for (std::size_t length = typedInto(field).size(); length > 0; --length)
      child_.key(stage::keys::BACKSPACE);
    child_.type(text);
  }
  child_.key(stage::keys::RETURN);
}

void Visit::signIn(const std::string& name, const std::string& password) {
  awaitObject("LoginMenuPopup.LoginButton");
  child_.wait(500);
  logIn(name, password);
  awaitObject("ToolbarMainView.BackButtonName");
  child_.wait(2000);
}

void Visit::openSpellingGame(int gameId) {
  auto& exercise = common::SharedMasterExerciseVO::getInstance();
  exercise.subject = common::SubjectConsts::SPELLING;
  exercise.scoreType = common::ExerciseConsts::FREE_LEARNING;
  exercise.spellingListId = SPELLING_LIST;
  exercise.spellingGameId = gameId;
  exercise.exercise_key = std::to_string(SPELLING_LIST) + std::to_string(gameId);
  using F = launcher::App1LauncherFacade;
  mvc::Facade::core(F::FACADE_KEY)->sendNotification(F::LOAD_SPELLING_MODULE);
}

void Visit::openWorksheet(int id, const char* subject) {
  auto& exercise = common::SharedMasterExerciseVO::getInstance();
  exercise.subject = subject;
  exercise.scoreType = common::ExerciseConsts::FREE_LEARNING;
  exercise.compreResourceID = exercise.exercise_key = std::to_string(id);
  using F = launcher::App1LauncherFacade;
  mvc::Facade::core(F::FACADE_KEY)->sendNotification(F::LOAD_COMPRE_MODULE);
}

void Visit::awaitNoText(std::string_view text) {
  await("the end of " + std::string(text), [&] { return !reads(text); });
}

void Visit::await(std::string_view what, const std::function<bool()>& isThere) {
  for (double waited = 0; !isThere(); waited += stage::Loop::STEP) {
    if (waited > LONGEST_WAIT) throw std::runtime_error("this doesn't come: " + std::string(what));
    child_.wait(stage::Loop::STEP);
  }
}

void Visit::changeStudent(const std::string& login, const std::string& changes) {
  if (Pupil(school_.steering()).postText("/student/" + login, changes, "application/json").status != 200)
    throw std::runtime_error("the school doesn't take the changes " + changes);
}

stage::Value Visit::account(const std::string& login) const {
  return stage::json::parse(Pupil(school_.steering()).get("/student/" + login).body);
}

void Visit::rule(const std::string& match, const std::string& deed) {
  const std::string body = R"({"match":")" + match + R"(","do":)" + deed + R"(,"times":0})";
  if (Pupil(school_.steering()).postText("/rules", body, "application/json").status != 200)
    throw std::runtime_error("the school doesn't take the rule " + body);
}

void Visit::dropRules() { Pupil(school_.steering()).remove("/rules"); }

std::string Visit::outbox() const {
  std::string mails;
  const stage::Value outbox = stage::json::parse(Pupil(school_.steering()).get("/outbox").body);
  for (const stage::Value& mail : outbox.items()) mails += mail.text();
  return mails;
}

void Visit::loseNetwork() {
  for (const char* method : {"GET /", "POST /", "PUT /", "DELETE /"}) rule(method, R"("drop")");
}

}  // namespace visit
