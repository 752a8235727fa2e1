#include "child/mash/ImpatientChild.h"

#include "common/records/RunningProxiesVO.h"
#include "common/tools/consts/PopupConsts.h"
#include "stage/input/Keys.h"

namespace mash {

namespace {

constexpr const char* LOGIN_BUTTON = "LoginMenuPopup.LoginButton";
constexpr const char* SETTINGS_BUTTON = "ToolbarMainView.SettingsButtonName";

constexpr double A_MINUTE = 60'000;
// A longer play also has minutes in which nobody comes.
constexpr double LONG_PLAY = 10 * A_MINUTE;
constexpr double LONGEST_GAME = 10 * A_MINUTE;
constexpr int LONGEST_PAUSE = 100;

constexpr std::pair<const char*, const char*> STUDENTS[] = {
    {"mia", "otterhat"}, {"tom", "wombatjam"}, {"ada", "quokkapie"}};
// Whoever plays has enough for many rounds.
constexpr const char* CREDITS = R"({"credits":1000})";

constexpr const char* WAYS_OUT[] = {"CancelBtnAsset", "CancelButton",     "BackBtn",
                                    "InfoBtn",        "CompreExitButton", "ToolbarMainView.BackButtonName",
                                    "LogoutBtnAsset", SETTINGS_BUTTON,    "SettingsMenuView.LogoutButton"};

// What the school does wrong, one at a time.
constexpr const char* CALLS[] = {"GET /",
                                 "POST /",
                                 "GET /assets",
                                 "GET /nodeapi2",
                                 "GET /api/tablet",
                                 "POST /api/tablet/v1/accomplishments.json",
                                 "POST /api/tablet/v1/spend",
                                 "POST /purchase",
                                 "POST /cs_api",
                                 "POST /fire"};
constexpr const char* DEEDS[] = {
    R"("drop")",         R"("drop-after")",    R"("lapsed")",        R"("refused")",    R"({"status":500})",
    R"({"status":404})", R"({"page":"html"})", R"({"page":"text"})", R"({"delay":20})", R"({"then":502})"};

stage::Ref<Ledger> openLedger(visit::Visit& visit) {
  std::vector<std::string> names;
  for (const auto& [name, password] : STUDENTS) {
    visit.changeStudent(name, CREDITS);
    names.emplace_back(name);
  }
  return stage::make<Ledger>(visit, names);
}

// What a child would tap on: everything over which the pointer becomes a hand.
void findTempting(const stage::Container& parent, std::vector<const stage::Container*>& found) {
  for (int i = 0; i < parent.childCount(); ++i) {
    const auto* child = dynamic_cast<const stage::Container*>(parent.childAt(i));
    if (!child || !child->visible()) continue;
    if (child->handCursor()) found.push_back(child);
    findTempting(*child, found);
  }
}

}  // namespace

ImpatientChild::ImpatientChild(visit::Visit& visit, Diary& diary, std::uint64_t seed, const Game* game)
    : visit_(visit),
      diary_(diary),
      random_(seed),
      game_(game),
      roams_(!game),
      line_(seed),
      ledger_(openLedger(visit)) {}

void ImpatientChild::play(double milliseconds) {
  note("sign in");
  signIn();
  const stage::Clock& clock = stage::Clock::instance();
  for (end_ = clock.now() + milliseconds; clock.now() < end_;) {
    isInGame() ? actInGame() : actOnce();
    stay();
    keepAccount();
    if (stage::Application::instance().exiting()) throw std::runtime_error("The app has quit.");
    // Who waits for it already doesn't ask for it again at once.
    const bool hasEnough = roams_ && below(100) == 0;
    if (!hasEnough && (isInGame() || below(line_.isBusy() ? 60 : 15) > 0)) continue;
    if (roams_) game_ = oneOf(Game::all());
    goToGame();
    if (!visit_.sees(LOGIN_BUTTON)) continue;
    note("sign in");
    signIn();
  }
}

bool ImpatientChild::isInGame() const { return game_ && game_->isOpen(visit_); }

void ImpatientChild::actOnce() {
  visit_.child().wait(below(LONGEST_PAUSE));
  if (line_.isBusy() && below(4) == 0) return fidget();
  const int choice = below(10'000);
  if (choice < 5000) return tap(1);
  if (choice < 6500) return tap(2);
  if (choice < 7500) return drag();
  if (choice < 9900) return pressKey();
  if (choice < 9985) return trouble();
  if (choice < 9995) return visitBackground();
  if (end_ > LONG_PLAY) return waitForMinutes();
  note("look at the screen");
  visit_.runtime().picture();
}

// Popups are answered, for they would stop the game.
void ImpatientChild::actInGame() {
  if (line_.isBusy() && below(4) == 0) return fidget();
  if (answerAnyPopup()) return;
  if (answerPopup({below(2) ? game_->again : game_->leave})) return;
  const int choice = below(100);
  if (choice < 75) attempt(game_->move);
  if (choice >= 75 && choice < 85) attempt(game_->mistake);
  if (choice >= 85)
    for (int i = below(10); i >= 0; --i) actOnce();
  visit_.child().wait(below(700));
}

void ImpatientChild::attempt(const Game::Action& action) {
  note("play");
  try {
    action(visit_);
  } catch (const std::exception&) {
  }
}

stage::Point ImpatientChild::anywhere() {
  std::vector<const stage::Container*> tempting;
  if (below(2) == 0) findTempting(visit_.runtime().stage(), tempting);
  if (!tempting.empty()) {
    const auto one = [&] {
      return tempting[std::size_t(below(int(tempting.size())))]->bounds(visit_.runtime().stage());
    };
    const stage::Rectangle first = one();
    const stage::Rectangle second = one();
    // What is larger attracts more, so that the way leads on more often than back.
    const stage::Rectangle& box = first.width * first.height > second.width * second.height ? first : second;
    return {box.x + box.width / 2, box.y + box.height / 2};
  }
  return {double(below(visit_.runtime().stage().stageWidth())),
          double(below(visit_.runtime().stage().stageHeight()))};
}

void ImpatientChild::fidget() {
  std::vector<const char*> ways;
  for (const char* way : WAYS_OUT)
    if (visit_.sees(way)) ways.push_back(way);
  if (!ways.empty() && below(3) > 0) {
    const char* way = oneOf(ways);
    note(std::string("impatient: ") + way);
    return visit_.child().click(way);
  }
  note("impatient: the same again");
  visit_.child().press();
  visit_.child().wait(below(LONGEST_PAUSE));
  visit_.child().release();
}

void ImpatientChild::keepAccount() {
  ledger_->look();
  if (line_.isBusy() || line_.requests() == compared_ || common::RunningProxiesVO::getInstance().areSaving())
    return;
  compared_ = line_.requests();
  ledger_->compare();
}

void ImpatientChild::settle() {
  for (int seconds = 0; line_.isBusy() && seconds < 60; ++seconds) visit_.child().wait(1000);
  ledger_->setSchoolFails(false);
  compared_ = 0;
  keepAccount();
}

void ImpatientChild::tap(int times) {
  const stage::Point point = anywhere();
  note("tap " + std::to_string(times) + " at " + std::to_string(int(point.x)) + " " +
       std::to_string(int(point.y)));
  visit_.child().moveTo(point);
  for (int i = 0; i < times; ++i) {
    visit_.child().press();
    visit_.child().wait(below(10));
    visit_.child().release();
  }
}

void ImpatientChild::drag() {
  const stage::Point from = anywhere();
  const stage::Point to = anywhere();
  note("drag " + std::to_string(int(from.x)) + " " + std::to_string(int(from.y)) + " to " +
       std::to_string(int(to.x)) + " " + std::to_string(int(to.y)));
  visit_.child().drag(from, to, below(60));
}

void ImpatientChild::pressKey() {
  static constexpr int KEYS[] = {stage::keys::BACKSPACE, stage::keys::TAB,    stage::keys::RETURN,
                                 stage::keys::BACK,      stage::keys::DELETE, stage::keys::LEFT,
                                 stage::keys::RIGHT,     stage::keys::SPACE};
  const int code = below(20) == 0 ? KEYS[below(std::size(KEYS))] : 'A' + below(26);
  note("key " + std::to_string(code));
  stage::Keyboard& keyboard = visit_.runtime().input().keyboard;
  keyboard.keyDown(code, code >= 'A' && code <= 'Z' ? char32_t(code - 'A' + 'a') : 0);
  visit_.child().wait(below(10));
  keyboard.keyUp(code);
}

void ImpatientChild::trouble() {
  if (isInTrouble_) return endTrouble();
  isInTrouble_ = true;
  ledger_->setSchoolFails(true);
  const char* calls = oneOf(CALLS);
  const char* deed = oneOf(DEEDS);
  note(std::string(calls) + " meets " + deed);
  visit_.rule(calls, deed);
}

void ImpatientChild::endTrouble() {
  note("the school comes to its senses");
  isInTrouble_ = false;
  visit_.dropRules();
}

void ImpatientChild::visitBackground() {
  note("to the background and back");
  stage::Application& application = stage::Application::instance();
  visit_.runtime().input().releaseAll();
  application.dispatchEvent(stage::Event(stage::Application::FOCUS_LOST));
  application.dispatchEvent(stage::Event(stage::Application::DEACTIVATE));
  visit_.child().wait(below(2000));
  application.dispatchEvent(stage::Event(stage::Application::ACTIVATE));
}

void ImpatientChild::waitForMinutes() {
  note("wait");
  visit_.child().wait(A_MINUTE * (1 + below(5)));
}

void ImpatientChild::stay() {
  const bool quits = visit_.reads(common::PopupConsts::QUIT_APP_QUERY);
  const bool leaves = visit_.reads(common::PopupConsts::LOGOUT_USER_QUERY) && below(10) > 0;
  if (quits || leaves) closePopups({"NoBtnAsset", "OkBtnAsset"});
}

void ImpatientChild::signIn() {
  if (isInTrouble_) endTrouble();
  visit_.awaitObject(LOGIN_BUTTON);
  answerAnyPopup();
  const auto& [name, password] = oneOf(STUDENTS);
  for (const auto& [field, text] : {std::pair("Username", name), std::pair("Password", password)}) {
    if (!visit_.sees(field)) return;
    visit_.child().click(field);
    for (std::size_t length = visit_.typedInto(field).size(); length > 0; --length)
      visit_.child().key(stage::keys::BACKSPACE);
    visit_.child().type(text);
  }
  visit_.child().key(stage::keys::RETURN);
  visit_.child().wait(100);
}

void ImpatientChild::goToGame() {
  if (isInGame()) return;
  leaveModule();
  if (!visit_.sees(SETTINGS_BUTTON)) return;
  note("open " + game_->name);
  game_->open(visit_);
}

void ImpatientChild::leaveModule() {
  if (visit_.sees(SETTINGS_BUTTON) || visit_.sees(LOGIN_BUTTON)) return;
  note("go back");
  visit_.child().key(stage::keys::BACK);
  visit_.child().wait(500);
  stay();
  answerPopup({"YesBtnAsset"});
}

bool ImpatientChild::answerAnyPopup() {
  // A file that didn't come can only be done without.
  if (visit_.sees("FileDetailsBtnAsset") && answerPopup({"CancelBtnAsset"})) return true;
  // Several may lie one above the other.
  static constexpr const char* ANSWERS[] = {"OkBtnAsset", "RetryBtnAsset", "NoBtnAsset"};
  return answerPopup({oneOf(ANSWERS), ANSWERS[0], ANSWERS[1], ANSWERS[2]});
}

void ImpatientChild::closePopups(std::initializer_list<const char*> buttons) {
  constexpr int MOST_POPUPS = 4;
  for (int popups = 0; popups < MOST_POPUPS; ++popups)
    for (const char* button : buttons) answerPopup({button});
}

bool ImpatientChild::answerPopup(std::initializer_list<const char*> buttons) {
  for (const char* button : buttons) {
    if (!visit_.sees(button)) continue;
    visit_.child().click(button);
    visit_.child().wait(100);
    return true;
  }
  return false;
}

bool ImpatientChild::canFinish() {
  if (isInTrouble_) endTrouble();
  note("finish the game");
  visit_.child().release();
  const stage::Clock& clock = stage::Clock::instance();
  const double end = clock.now() + LONGEST_GAME;
  while (visit_.sees(game_->again) && clock.now() < end)
    closePopups({"OkBtnAsset", "RetryBtnAsset", game_->again});
  const int ends = umpire_->ends();
  while (!visit_.sees(game_->again) && clock.now() < end) {
    if (visit_.sees(LOGIN_BUTTON)) signIn();
    goToGame();
    if (!answerAnyPopup()) attempt(game_->move);
    visit_.child().wait(500);
    keepAccount();
  }
  visit_.child().wait(5000);
  settle();
  return visit_.sees(game_->again) && umpire_->ends() <= ends + 1;
}

bool ImpatientChild::isAnswered() {
  if (isInTrouble_) endTrouble();
  note("is somebody there?");
  visit_.child().release();
  for (int second = 0; second < 60; ++second) {
    closePopups({"NoBtnAsset", "OkBtnAsset", "RetryBtnAsset", "CancelBtnAsset"});
    if (visit_.sees(LOGIN_BUTTON)) signIn();
    leaveModule();
    visit_.child().wait(2000);
    if (visit_.sees(SETTINGS_BUTTON)) {
      visit_.child().click(SETTINGS_BUTTON);
      visit_.child().wait(500);
      if (!visit_.sees("SettingsMenuView.LogoutButton")) continue;
      settle();
      return true;
    }
    visit_.child().wait(1000);
  }
  return false;
}

void ImpatientChild::note(const std::string& step) {
  diary_.write(std::to_string(stage::Clock::instance().now() / 1000) + " s: " + step);
}

}  // namespace mash
