/*
 * Plays the app at random like a child who taps, drags and types without waiting, and afterwards
 * checks that the app still answers. play() signs in and then repeats one random act followed by
 * stay(), which refuses to quit and mostly refuses to log out; now and then it opens the game or
 * signs in again. Each step is written to the diary with its time, before it is done, so the last
 * entry names the step during which something broke. isAnswered() restores the network and finds
 * the way back to the settings.
 */
#include "mash/ImpatientChild.h"

#include "common/consts/PopupConsts.h"
#include "stage/input/Keys.h"

namespace mash {

namespace {

constexpr const char* LOGIN_BUTTON = "LoginMenuPopup.LoginButton";
constexpr const char* SETTINGS_BUTTON = "ToolbarMainView.SettingsButtonName";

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

void ImpatientChild::play(double milliseconds) {
  note("sign in");
  signIn();
  const stage::Clock& clock = stage::Clock::instance();
  for (const double end = clock.now() + milliseconds; clock.now() < end;) {
    actOnce();
    stay();
    if (stage::Application::instance().exiting()) throw std::runtime_error("The app has quit.");
    // Only a draw of 0 out of 200 goes on to the game or the login, so the child otherwise stays
    // wherever its taps have led it.
    if (below(200) > 0) continue;
    if (spellingGameId_ != NO_GAME && visit_.sees(SETTINGS_BUTTON)) openGame();
    if (!visit_.sees(LOGIN_BUTTON)) continue;
    note("sign in");
    signIn();
  }
}

void ImpatientChild::actOnce() {
  // Out of 1000 draws, 500 are single taps, 150 double taps, 100 drags, 248 keys and 2 switch the
  // network.
  const int choice = below(1000);
  if (choice < 500) return tap(1);
  if (choice < 650) return tap(2);
  if (choice < 750) return drag();
  if (choice < 998) return pressKey();
  toggleNetwork();
}

stage::Point ImpatientChild::anywhere() {
  std::vector<const stage::Container*> tempting;
  // About half of the points are aimed at something tempting. The others, and those for which
  // nothing tempting is found, fall anywhere on the stage.
  if (below(2) == 0) findTempting(visit_.runtime().stage(), tempting);
  if (!tempting.empty()) {
    const auto one = [&] {
      return tempting[std::size_t(below(int(tempting.size())))]->bounds(visit_.runtime().stage());
    };
    // Two draws are made and the larger box wins; the same target may be drawn twice. With two
    // targets and even draws, the larger one is chosen three times in four.
    const stage::Rectangle first = one();
    const stage::Rectangle second = one();
    // What is larger attracts more, so that the way leads on more often than back.
    const stage::Rectangle& box = first.width * first.height > second.width * second.height ? first : second;
    return {box.x + box.width / 2, box.y + box.height / 2};
  }
  return {double(below(visit_.runtime().stage().stageWidth())),
          double(below(visit_.runtime().stage().stageHeight()))};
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
  // Letters send the capital as key code and the small letter as character, so 'A' comes with 'a'.
  // Other keys carry the character 0.
  keyboard.keyDown(code, code >= 'A' && code <= 'Z' ? char32_t(code - 'A' + 'a') : 0);
  visit_.child().wait(below(10));
  keyboard.keyUp(code);
}

void ImpatientChild::toggleNetwork() {
  isNetworkLost_ = !isNetworkLost_;
  note(isNetworkLost_ ? "the network goes" : "the network comes back");
  isNetworkLost_ ? visit_.loseNetwork() : visit_.restoreNetwork();
}

void ImpatientChild::stay() {
  const bool quits = visit_.reads(common::PopupConsts::QUIT_APP_QUERY);
  // One logout question in ten is left standing, so that a later tap may accept it. The question
  // about quitting is refused each time.
  const bool leaves = visit_.reads(common::PopupConsts::LOGOUT_USER_QUERY) && below(10) > 0;
  if (quits || leaves)
    while (answerPopup({"NoBtnAsset"})) continue;
}

void ImpatientChild::signIn() {
  // Signing in needs the network, so a lost one is brought back first.
  if (isNetworkLost_) toggleNetwork();
  visit_.awaitObject(LOGIN_BUTTON);
  answerPopup({"OkBtnAsset", "RetryBtnAsset", "NoBtnAsset"});
  for (const auto& [field, text] : {std::pair("Username", "mia"), std::pair("Password", "otterhat")}) {
    // A popup or a change of screen can take the field away, and the attempt then ends here.
    if (!visit_.sees(field)) return;
    visit_.child().click(field);
    // The length is read once, before the first backspace, and gives one backspace for each
    // character of the old text.
    for (std::size_t length = visit_.typedInto(field).size(); length > 0; --length)
      visit_.child().key(stage::keys::BACKSPACE);
    visit_.child().type(text);
  }
  visit_.child().key(stage::keys::RETURN);
  visit_.child().wait(100);
}

void ImpatientChild::openGame() {
  note("open the game");
  visit_.openSpellingGame(spellingGameId_);
}

void ImpatientChild::leaveModule() {
  // At the settings button or the login there is no module to leave, and going back from there
  // could lead out of the app.
  if (visit_.sees(SETTINGS_BUTTON) || visit_.sees(LOGIN_BUTTON)) return;
  visit_.child().key(stage::keys::BACK);
  visit_.child().wait(500);
  // Questions about quitting are refused before the next line says yes to whatever popup remains.
  stay();
  answerPopup({"YesBtnAsset"});
}

// Clicks the first button of the list that can be seen, at most one in each call, so the order of
// the names is their priority. Callers that want several popups gone repeat it until it returns
// false.
bool ImpatientChild::answerPopup(std::initializer_list<const char*> buttons) {
  for (const char* button : buttons) {
    if (!visit_.sees(button)) continue;
    visit_.child().click(button);
    visit_.child().wait(100);
    return true;
  }
  return false;
}

bool ImpatientChild::isAnswered() {
  if (isNetworkLost_) toggleNetwork();
  note("is somebody there?");
  visit_.child().release();
  // Up to 60 rounds, each clearing popups, signing in if needed and leaving a module. Only a
  // settings menu that opens and shows its logout button counts as an answer; a settings button
  // that is merely visible does not.
  for (int second = 0; second < 60; ++second) {
    while (answerPopup({"NoBtnAsset", "OkBtnAsset", "RetryBtnAsset", "CancelBtnAsset"})) continue;
    if (visit_.sees(LOGIN_BUTTON)) signIn();
    leaveModule();
    if (visit_.sees(SETTINGS_BUTTON)) {
      visit_.child().wait(2000);
      visit_.child().click(SETTINGS_BUTTON);
      visit_.child().wait(500);
      if (visit_.sees("SettingsMenuView.LogoutButton")) return true;
    }
    visit_.child().wait(1000);
  }
  return false;
}

void ImpatientChild::note(const std::string& step) {
  diary_.write(std::to_string(stage::Clock::instance().now() / 1000) + " s: " + step);
}

}  // namespace mash
