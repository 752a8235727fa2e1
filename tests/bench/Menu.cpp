#include "bench/Figures.h"
#include "common/records/FlashVarsVO.h"
#include "common/widgets/text/DefaultFonts.h"
#include "launcher/TrialMenu.h"
#include "launcher/menu/FreeLearningMenuView.h"
#include "stage/Runtime.h"

namespace {

using namespace stage;

constexpr int RUNS = 5;
constexpr double FRAME = 1000.0 / 60;

// As after a sign-in: nothing of the menu has been drawn yet.
double openMenu() {
  common::Singletons::reset();
  common::FlashVarsVO::getInstance().populateVO(
      {.screenResolutionX = 1280, .screenResolutionY = 768, .playingOnComputer = true});
  StartOptions options = StartOptions::driven();
  options.display = StartOptions::Display::HIDDEN_WINDOW;
  Runtime runtime(options);
  common::DefaultFonts();
  runtime.pass(100);
  const auto server = make<launcher::TrialMenu>();
  const auto menu = make<launcher::FreeLearningMenuView>();
  const double time = figures::milliseconds([&] {
    menu->setFlashVarsVO(common::FlashVarsVO::getInstance());
    runtime.stage().addChild(menu);
    menu->setupMe();
    runtime.pass(FRAME);
    // Waits for the picture.
    runtime.picture();
  });
  menu->clearViewData();
  return time;
}

}  // namespace

void measureMenu() {
  std::vector<double> times;
  for (int run = 0; run < RUNS; ++run) times.push_back(openMenu());
  figures::print("the learning menu stands after", figures::fastest(times), "ms");
}
