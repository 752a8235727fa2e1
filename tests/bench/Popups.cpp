#include "bench/Figures.h"
#include "common/records/FlashVarsVO.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/widgets/popups/NotificationPopupView.h"
#include "common/widgets/text/DefaultFonts.h"
#include "stage/Runtime.h"

namespace {

using namespace stage;
using Popup = common::NotificationPopupView;

constexpr int RUNS = 9;
constexpr int FRAMES = 60;

// The longest of the frames in which a popup is built, shown and moves, with the pointer wandering over its
// buttons.
double longestFrame(Runtime& runtime, const char* type) {
  const auto popup = make<Popup>(type, common::PopupConsts::NETWORK_STATUS_NO_WIFI_CONNECTION_ALERT);
  double longest = figures::milliseconds([&] {
    popup->setFlashVarsVO(common::FlashVarsVO::getInstance());
    popup->setupMe();
    runtime.stage().addChild(popup);
    runtime.pass(1000.0 / 60);
  });
  for (int frame = 0; frame < FRAMES; ++frame)
    longest = std::max(longest, figures::milliseconds([&] {
                         Pointer::instance().move({400.0 + 8 * frame, 500});
                         runtime.pass(1000.0 / 60);
                       }));
  popup->clearViewData();
  runtime.stage().removeChild(popup);
  return longest;
}

}  // namespace

void measurePopups() {
  common::FlashVarsVO::getInstance().populateVO(
      {.screenResolutionX = 1280, .screenResolutionY = 768, .playingOnComputer = true});
  StartOptions options = StartOptions::driven();
  options.display = StartOptions::Display::HIDDEN_WINDOW;
  std::vector<double> first, next;
  for (int run = 0; run < RUNS; ++run) {
    Runtime runtime(options);
    common::DefaultFonts();
    runtime.stage().graphics().fillRectangle({0, 0, 1280, 768}, 0x2C4A6B);
    runtime.pass(100);
    first.push_back(longestFrame(runtime, Popup::QUERY));
    next.push_back(longestFrame(runtime, Popup::ERROR));
  }
  figures::print("longest frame while the app's first popup opens", figures::fastest(first), "ms");
  figures::print("the same for the next one", figures::fastest(next), "ms");
}
