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

}  // namespace

void showScreen(std::string_view name) {
  stage::StartOptions options = stage::StartOptions::driven();
  options.display = stage::StartOptions::Display::HIDDEN_WINDOW;
  Visit visit(options);
  for (const Screen& screen : SCREENS)
    if (screen.name == name) screen.open(visit);
  // What moves only at the beginning comes to rest.
  for (int frame = 0; frame < FRAMES; ++frame) figures::drawFrame(visit.runtime());
  const double before = figures::processorSeconds();
  for (int frame = 0; frame < FRAMES; ++frame) figures::drawFrame(visit.runtime());
  const double share = (figures::processorSeconds() - before) / SECONDS * 100;
  std::this_thread::sleep_for(UNTIL_MEMORY_IS_GIVEN_BACK);
  std::fprintf(figures::output(), "%f %f\n", share, figures::anonymousMegabytes());
  std::fflush(figures::output());
}

void measureScreens() {
  for (const Screen& screen : SCREENS) {
    const std::string name(screen.name);
    std::FILE* child = figures::startAgain("--screen '" + name + "'");
    double share = 0;
    double memory = 0;
    const bool read = std::fscanf(child, "%lf %lf", &share, &memory) == 2;
    if (pclose(child) != 0 || !read) throw std::runtime_error("no figures: " + name);
    figures::print(name + ": processor time at 60 frames a second", share, "% of one core");
    figures::print(name + ": private memory", memory, "MB");
  }
}

void measureOpeningOfGames() {
  Visit visit(figures::realTime());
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

// With all their lists, rows and tiles.
void measureWordLists() {
  stage::StartOptions options = stage::StartOptions::driven();
  options.display = stage::StartOptions::Display::HIDDEN_WINDOW;
  Visit visit(options);
  openYear(visit);
  visit.reachIsland(SPELLING);
  const double opening = figures::milliseconds([&visit] {
    visit.child().click(SPELLING);
    visit.awaitText("sh and ch");
    figures::drawFrame(visit.runtime());
  });
  figures::print("the menu of word lists stands after", opening, "ms");
  visit.child().wait(3000);

  const auto frame = [&visit] {
    return figures::milliseconds([&visit] { figures::drawFrame(visit.runtime()); });
  };
  std::vector<double> times;
  const double before = figures::processorSeconds();
  for (int pull = 0; pull < 6; ++pull) {
    const bool up = pull % 2 == 0;
    visit.child().moveTo({500, up ? 700.0 : 400.0});
    visit.child().press();
    for (int i = 0; i < 30; ++i) {
      visit.runtime().input().pointer.move({500, up ? 700.0 - i * 10 : 400.0 + i * 10});
      times.push_back(frame());
    }
    visit.child().release();
    for (int i = 0; i < 30; ++i) times.push_back(frame());
  }
  const double seconds = figures::processorSeconds() - before;
  figures::print("word lists scrolled at 60 frames a second", seconds / (times.size() / 60.0) * 100,
                 "% of one core");
  std::sort(times.begin(), times.end());
  figures::print("a frame of that, the slowest but one in twenty", times[times.size() * 95 / 100], "ms");
}
