#include <cstdio>
#include <thread>

#include "bench/Figures.h"
#include "child/visit/Visit.h"

namespace {

using visit::Visit;

constexpr int SECONDS = 4;
constexpr int FRAMES = SECONDS * 60;
constexpr const char* SPELLING = "SubjectNodeMenuView.SpellingIsland";
constexpr std::chrono::milliseconds UNTIL_MEMORY_IS_GIVEN_BACK{2500};

struct Screen {
  std::string_view name;
  void (*open)(Visit&);
};

void signIn(Visit& visit) { visit.signIn("mia", "otterhat"); }

void openYear(Visit& visit) {
  constexpr const char* YEAR = "MainMenuNodeScrollPaneComponent.Year1Btn";
  signIn(visit);
  visit.reachTile(YEAR);
  visit.tap(YEAR);
  visit.awaitObject(SPELLING);
}

void openLists(Visit& visit) {
  openYear(visit);
  visit.reachIsland(SPELLING);
  visit.tap(SPELLING);
  visit.awaitText("sh and ch");
}

void openGame(Visit& visit) {
  signIn(visit);
  visit.openSpellingGame(103);
  visit.tap("OkBtnAsset");
}

void openBook(Visit& visit) {
  constexpr const char* BOOKS = "MainMenuNodeScrollPaneComponent.BooksBtn";
  signIn(visit);
  visit.reachTile(BOOKS);
  visit.tap(BOOKS);
  visit.tap("BookCategoriesNodeMenuView.CreaturesIsland");
  visit.child().wait(1500);
  visit.child().click(stage::Point{300, 480});
  visit.awaitObject("BookView.playPageAudioBtn");
}

void openArcadeGame(Visit& visit) {
  constexpr const char* ARCADE = "MainMenuNodeScrollPaneComponent.ArcadeBtn";
  constexpr const char* GAME = "ArcadeNodeMenuView.SheepBounceIsland";
  signIn(visit);
  visit.reachTile(ARCADE);
  visit.tap(ARCADE);
  visit.reachIsland(GAME);
  visit.tap(GAME);
  visit.tap("startBtn");
  visit.awaitObject("YesBtnAsset");
  visit.child().wait(500);
  visit.tap("YesBtnAsset");
  visit.awaitObject("PauseBtnName");
}

constexpr Screen SCREENS[] = {
    {"login", [](Visit& visit) { visit.awaitObject("LoginMenuPopup.LoginButton"); }},
    {"main menu", signIn},
    {"menu of a year", openYear},
    {"menu of word lists", openLists},
    {"spelling game", openGame},
    {"picture book", openBook},
    {"arcade game", openArcadeGame},
};

void measureOpeningOfGames() {
  Visit visit(figures::realTime(), {"--whole-menu"});
  signIn(visit);
  stage::Stage& stage = visit.runtime().stage();
  double longest = 0;
  auto last = std::chrono::steady_clock::now();
  stage.addEventListener(stage::Event::ENTER_FRAME, &stage, [&] {
    const auto now = std::chrono::steady_clock::now();
    longest = std::max(longest, std::chrono::duration<double, std::milli>(now - last).count());
    last = now;
  });
  for (const int game : {103, 101, 109}) {
    longest = 0;
    visit.openSpellingGame(game);
    visit.child().wait(4000);
    figures::print("longest frame while spelling game " + std::to_string(game) + " opens", longest, "ms");
  }
}

}  // namespace

void showScreen(std::string_view name) {
  stage::StartOptions options = stage::StartOptions::driven();
  options.display = stage::StartOptions::Display::HIDDEN_WINDOW;
  Visit visit(options, {"--whole-menu"});
  for (const Screen& screen : SCREENS)
    if (screen.name == name) screen.open(visit);
  // What moves only at the beginning comes to rest.
  for (int frame = 0; frame < FRAMES; ++frame) figures::drawFrame(visit.runtime());
  const double before = figures::processorSeconds();
  for (int frame = 0; frame < FRAMES; ++frame) figures::drawFrame(visit.runtime());
  const double share = (figures::processorSeconds() - before) / SECONDS * 100;
  std::this_thread::sleep_for(UNTIL_MEMORY_IS_GIVEN_BACK);
  std::printf("figures %f %f\n", share, figures::anonymousMegabytes());
  std::fflush(stdout);
}

void measureScreens() {
  for (const Screen& screen : SCREENS) {
    const std::string name(screen.name);
    std::FILE* child = figures::startAgain("--screen '" + name + "'");
    double share = 0;
    double memory = 0;
    // The library of physics prints lines of its own.
    char line[256];
    while (std::fgets(line, sizeof line, child)) std::sscanf(line, "figures %lf %lf", &share, &memory);
    if (pclose(child) != 0) throw std::runtime_error("no figures: " + name);
    figures::print(name + ": processor time at 60 frames a second", share, "% of one core");
    figures::print(name + ": private memory", memory, "MB");
  }
  measureOpeningOfGames();
}
