#include <unistd.h>

#include <cstdio>

#include "bench/Figures.h"
#include "stage/Runtime.h"

namespace {

using namespace stage;

constexpr double STILL_SECONDS = 10;

// The login screen's art, which fills the stage.
void fill(Stage& scene) {
  for (const char* name :
       {"LoginMenuPopup.Background", "LoginMenuPopup.Clouds", "LoginMenuPopup.PanelBacking",
        "LoginMenuPopup.Logo", "LoginMenuPopup.LoginButton"})
    if (const auto art = Library::instance().find(name)) scene.addChild(art->makeClip());
}

}  // namespace

void showFirstPicture() {
  Runtime runtime(figures::realTime());
  fill(runtime.stage());
  runtime.turn();
  std::fprintf(figures::output(), "%f\n", figures::anonymousMegabytes());
  std::fflush(figures::output());
  _exit(0);
}

void measureStart() {
  std::vector<double> times;
  double memory = 0;
  for (int run = 0; run < 5; ++run)
    times.push_back(figures::milliseconds([&memory] {
      std::FILE* child = figures::startAgain("--first-picture");
      if (std::fscanf(child, "%lf", &memory) != 1) memory = 0;
      pclose(child);
    }));
  figures::print("start to first picture", figures::fastest(times) / 1000, "s");
  figures::print("anonymous memory then", memory, "MB");
}

void measureStillScreen() {
  Runtime runtime(figures::realTime());
  fill(runtime.stage());
  runtime.turn();
  Timers::instance().callLater(STILL_SECONDS * 1000,
                               {&runtime.stage(), [] { Application::instance().exit(); }});
  const double before = figures::processorSeconds();
  runtime.run();
  figures::print("processor time of a still screen",
                 (figures::processorSeconds() - before) / STILL_SECONDS * 100, "% of one core");
}
