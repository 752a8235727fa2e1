#include <SDL.h>

#include <cstring>
#include <ctime>

#include "bench/Figures.h"
#include "child/mash/Game.h"

// How quick the screens are while a child is at work there, in a small and in a large window.
namespace {

using visit::Visit;

constexpr double PLAYED = 8000;
constexpr double PAUSE = 700;

struct Screen {
  const char* name;
  // One of the games that the impatient child knows.
  const char* game;
  int width = 1280;
  int height = 768;
};

constexpr Screen SCREENS[] = {
    {"Word Monster", "101"},
    {"Word Order", "102"},
    {"Static Words", "103"},
    {"Memory Game", "104"},
    {"Word Snap", "105"},
    {"Floating Words", "106"},
    {"Word Finder", "107"},
    {"Word Builder 1", "108"},
    {"Word Builder 2", "109"},
    {"Jigsaw", "110"},
    {"Spell This Word", "111"},
    {"Sentence Jumble", "112"},
    {"Dictation", "113"},
    {"Flash Card", "114"},
    {"Block Stack", "blockstack"},
    {"Penpen", "penpen"},
    {"Sheep Bounce", "sheepbounce"},
    {"Turtle Knock", "turtleknock"},
    {"minigames", "minigames"},
    {"shop", "shop"},
    {"main menu", nullptr},
};

double ownSeconds() {
  timespec time;
  clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
  return static_cast<double>(time.tv_sec) + static_cast<double>(time.tv_nsec) * 1e-9;
}

void pullMenu(Visit& visit) {
  visit.child().drag({700, 640}, {500, 640}, 300);
  visit.child().wait(PAUSE);
  visit.child().drag({500, 640}, {700, 640}, 300);
}

void enter(Visit& visit, const mash::Game& game) {
  game.open(visit);
  while (!game.isOpen(visit)) visit.child().wait(100);
  visit.child().wait(2500);
  mash::press(visit, {"OkBtnAsset"});
  // The arcade's menus lie before a round.
  for (int i = 0; i < 12 && visit.sees("startBtn"); ++i) {
    game.move(visit);
    visit.child().wait(1000);
  }
  visit.child().wait(1500);
}

}  // namespace

void showPlay(std::string_view name, int width, int height) {
  stage::StartOptions options = stage::StartOptions::driven();
  options.display = stage::StartOptions::Display::HIDDEN_WINDOW;
  options.screenWidth = width;
  options.screenHeight = height;
  Visit visit(options, {"--whole-menu"});
  visit.signIn("mia", "otterhat");
  const auto screen = std::ranges::find(SCREENS, name, &Screen::name);
  const mash::Game* game = screen->game ? mash::Game::find(screen->game) : nullptr;
  if (game) enter(visit, *game);
  std::vector<double> frames;
  auto last = std::chrono::steady_clock::now();
  visit.runtime().stage().addEventListener(stage::Event::ENTER_FRAME, &visit.runtime().stage(), [&] {
    std::uint32_t pixel;
    const SDL_Rect corner{0, 0, 1, 1};
    SDL_RenderReadPixels(SDL_GetRenderer(SDL_GetWindowFromID(1)), &corner, SDL_PIXELFORMAT_ARGB8888, &pixel,
                         4);
    const auto now = std::chrono::steady_clock::now();
    frames.push_back(std::chrono::duration<double, std::milli>(now - last).count());
    last = now;
  });
  const double begin = stage::Clock::instance().now();
  const double before = figures::processorSeconds();
  const double ownBefore = ownSeconds();
  while (stage::Clock::instance().now() < begin + PLAYED) {
    try {
      game ? game->move(visit) : pullMenu(visit);
    } catch (const std::exception&) {
    }
    visit.child().wait(PAUSE);
  }
  const double seconds = (stage::Clock::instance().now() - begin) / 1000;
  std::sort(frames.begin(), frames.end());
  std::fprintf(figures::output(), "%f %f %f\n", (figures::processorSeconds() - before) / seconds * 100,
               (ownSeconds() - ownBefore) / seconds * 100, frames[frames.size() * 95 / 100]);
  std::fflush(figures::output());
  if (const char* shot = std::getenv("SHOT")) visit.child().writePicture(shot);
}

void measurePlay() {
  for (const Screen& screen : SCREENS)
    for (const auto& [width, height] : {std::pair(1280, 768), std::pair(1920, 1080)}) {
      const std::string size = std::to_string(width) + "x" + std::to_string(height);
      std::FILE* child = figures::startAgain("--play '" + std::string(screen.name) + "' " + size);
      double all = 0, own = 0, frame = 0;
      std::fscanf(child, "%lf %lf %lf", &all, &own, &frame);
      pclose(child);
      std::fprintf(figures::output(), "%-16s %-10s all %5.1f %%  own thread %5.1f %%  p95 %5.1f ms\n",
                   screen.name, size.c_str(), all, own, frame);
      std::fflush(figures::output());
    }
}
