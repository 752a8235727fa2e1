#include <SDL.h>
#include <unistd.h>

#include <cstdio>
#include <ctime>
#include <exception>
#include <filesystem>
#include <fstream>
#include <iostream>

#include "bench/Figures.h"

double figures::processorSeconds() {
  timespec time;
  clock_gettime(CLOCK_PROCESS_CPUTIME_ID, &time);
  return static_cast<double>(time.tv_sec) + static_cast<double>(time.tv_nsec) * 1e-9;
}

double figures::anonymousMegabytes() {
  std::ifstream status("/proc/self/status");
  for (std::string line; std::getline(status, line);)
    if (line.starts_with("RssAnon:")) return std::stod(line.substr(8)) / 1024;
  return 0;
}

std::FILE* figures::startAgain(const std::string& option) {
  std::FILE* output = popen(("/proc/$PPID/exe " + option).c_str(), "r");
  if (!output) throw std::runtime_error("this program can't be started again");
  return output;
}

stage::StartOptions figures::realTime() {
  stage::StartOptions options;
  options.display = stage::StartOptions::Display::HIDDEN_WINDOW;
  options.storageFolder = std::filesystem::temp_directory_path() / "literacy-bench";
  return options;
}

void figures::drawFrame(stage::Runtime& runtime) {
  runtime.pass(stage::Loop::STEP);
  awaitDrawing();
}

void figures::awaitDrawing() {
  std::uint32_t pixel;
  const SDL_Rect corner{0, 0, 1, 1};
  SDL_RenderReadPixels(SDL_GetRenderer(SDL_GetWindowFromID(1)), &corner, SDL_PIXELFORMAT_ARGB8888, &pixel, 4);
}

std::FILE* figures::output() {
  static std::FILE* const own = [] {
    std::FILE* output = fdopen(dup(STDOUT_FILENO), "w");
    if (!output || !std::freopen("/dev/null", "w", stdout)) throw std::runtime_error("no output");
    return output;
  }();
  return own;
}

void figures::print(std::string_view name, double value, std::string_view unit) {
  std::fprintf(output(), "%.*s: %.3g %.*s\n", static_cast<int>(name.size()), name.data(), value,
               static_cast<int>(unit.size()), unit.data());
  std::fflush(output());
}

namespace {

struct Measure {
  std::string_view name;
  void (*run)();
};

constexpr Measure MEASURES[] = {
    {"start", measureStart},
    {"app", measureApp},
    {"screens", measureScreens},
    {"games", measureOpeningOfGames},
    {"play", measurePlay},
    {"lists", measureWordLists},
    {"still", measureStillScreen},
    {"events", measureEvents},
    {"notify", measureNotifications},
    {"cache", measureCache},
    {"frame", measureFrame},
    {"clips", measureClips},
    {"words", measureWords},
    {"page", measurePage},
    {"keyboard", measureKeyboard},
    {"list", measureList},
    {"popups", measurePopups},
    {"menu", measureMenu},
    {"books", measureBooks},
    {"turn", measureTurn},
    {"reading", measureReading},
    {"physics", measurePhysics},
    {"arcade", measureArcade},
    {"shop", measureShop},
};

}  // namespace

// All figures, or only those that are named.
int main(int count, char** words) try {
  figures::output();
  // The app's diagnosis.
  std::clog.rdbuf(nullptr);
  const std::vector<std::string_view> wanted(words + 1, words + count);
  if (wanted == std::vector<std::string_view>{"--first-picture"}) showFirstPicture();
  if (wanted == std::vector<std::string_view>{"--first-letter"}) return typeFirstLetter(), 0;
  if (wanted.size() == 2 && wanted[0] == "--screen") return showScreen(wanted[1]), 0;
  if (wanted.size() == 3 && wanted[0] == "--play") return showPlay(wanted[1], words[3]), 0;
  for (const Measure& measure : MEASURES)
    if (wanted.empty() || std::find(wanted.begin(), wanted.end(), measure.name) != wanted.end())
      measure.run();
  return 0;
} catch (const std::exception& error) {
  std::fprintf(stderr, "%s\n", error.what());
  return 1;
}
