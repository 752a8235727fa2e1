#include "app1/TrialMenu.h"
#include "app1/launcher/view/components/menus/FreeLearningMenuView.h"
#include "bench/Figures.h"
#include "common/text/DefaultFonts.h"
#include "stage/Runtime.h"

#include <thread>

namespace {

using namespace stage;

constexpr int RUNS = 5;
constexpr double FRAME = 1000.0 / 60;
constexpr int FRAMES_TO_OPEN = 90;

struct Opening {
  double firstPicture;
  double longestFrame;
};

// As after a sign-in: nothing of the menu has been drawn yet.
Opening openMenu() {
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
  const double firstPicture = figures::milliseconds([&] {
    menu->setFlashVarsVO(common::FlashVarsVO::getInstance());
    runtime.stage().addChild(menu);
    menu->setupMe();
    runtime.pass(FRAME);
  });
  // In its own time, for pictures are drawn meanwhile.
  double longestFrame = 0;
  for (int frame = 0; frame < FRAMES_TO_OPEN; ++frame) {
    const double taken = figures::milliseconds([&] { runtime.pass(FRAME); });
    longestFrame = std::max(longestFrame, taken);
    std::this_thread::sleep_for(std::chrono::duration<double, std::milli>(FRAME - taken));
  }
  menu->clearViewData();
  return {firstPicture, longestFrame};
}

}  // namespace

void measureMenu() {
  std::vector<double> pictures, frames;
  for (int run = 0; run < RUNS; ++run) {
    const Opening opening = openMenu();
    pictures.push_back(opening.firstPicture);
    frames.push_back(opening.longestFrame);
  }
  figures::print("the learning menu stands after", figures::fastest(pictures), "ms");
  figures::print("longest frame while its scroll opens", figures::fastest(frames), "ms");
}
