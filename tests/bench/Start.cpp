#include <unistd.h>

#include <cstdio>
#include <fstream>
#include <string>

#include "bench/Figures.h"
#include "stage/Runtime.h"

namespace {

using namespace stage;

constexpr double STILL_SECONDS = 10;

double anonymousMegabytes() {
  std::ifstream status("/proc/self/status");
  for (std::string line; std::getline(status, line);)
    if (line.starts_with("RssAnon:")) return std::stod(line.substr(8)) / 1024;
  return 0;
}

StartOptions realTime() {
  StartOptions options;
  options.display = StartOptions::Display::HIDDEN_WINDOW;
  options.storageFolder =
      std::string(std::getenv("TMPDIR") ? std::getenv("TMPDIR") : "/tmp") + "/literacy-bench";
  return options;
}

// The login screen's art, which fills the stage.
void fill(Stage& scene) {
  for (const char* name :
       {"LoginMenuPopup.Background", "LoginMenuPopup.Clouds", "LoginMenuPopup.PanelBacking",
        "LoginMenuPopup.Logo", "LoginMenuPopup.LoginButton"})
    if (const auto art = Library::instance().find(name)) scene.addChild(art->makeClip());
}

}  // namespace

void showFirstPicture() {
  Runtime runtime(realTime());
  fill(runtime.stage());
  runtime.turn();
  std::printf("%f\n", anonymousMegabytes());
  std::fflush(stdout);
  _exit(0);
}

void measureStart() {
  std::vector<double> times;
  double memory = 0;
  for (int run = 0; run < 5; ++run)
    times.push_back(figures::milliseconds([&memory] {
      char program[4096] = {};
      if (readlink("/proc/self/exe", program, sizeof program - 1) < 0) return;
      FILE* child = popen((std::string("'") + program + "' --first-picture").c_str(), "r");
      if (!child) return;
      if (std::fscanf(child, "%lf", &memory) != 1) memory = 0;
      pclose(child);
    }));
  figures::print("start to first picture", figures::fastest(times) / 1000, "s");
  figures::print("anonymous memory then", memory, "MB");
}

void measureStillScreen() {
  Runtime runtime(realTime());
  fill(runtime.stage());
  runtime.turn();
  Timers::instance().callLater(STILL_SECONDS * 1000,
                               {&runtime.stage(), [] { Application::instance().exit(); }});
  const double before = figures::processorSeconds();
  runtime.run();
  figures::print("processor time of a still screen", (figures::processorSeconds() - before) / STILL_SECONDS * 100,
                 "% of one core");
}
