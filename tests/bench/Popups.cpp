#include "bench/Figures.h"
#include "common/components/popups/NotificationPopupView.h"
#include "common/consts/PopupConsts.h"
#include "common/text/DefaultFonts.h"
#include "stage/Runtime.h"

namespace {

using namespace stage;
using Popup = common::NotificationPopupView;

constexpr int FRAMES = 90;

// The longest of the frames in which the popup is built, shown and begins to move. The pointer wanders over it.
double longestFrame(Runtime& runtime, const char* type) {
  double longest = 0;
  const auto popup = make<Popup>(type, common::PopupConsts::NETWORK_STATUS_NO_WIFI_CONNECTION_ALERT);
  for (int frame = 0; frame < FRAMES; ++frame)
    longest = std::max(longest, figures::milliseconds([&] {
                if (frame == 0) {
                  popup->setFlashVarsVO(common::FlashVarsVO::getInstance());
                  popup->setupMe();
                  runtime.stage().addChild(popup);
                }
                Pointer::instance().move({300.0 + 7 * frame, 500});
                runtime.pass(1000.0 / 60);
              }));
  popup->clearViewData();
  runtime.stage().removeChild(popup);
  return longest;
}

}  // namespace

void measurePopups() {
  StartOptions options = StartOptions::driven();
  options.display = StartOptions::Display::HIDDEN_WINDOW;
  Runtime runtime(options);
  common::FlashVarsVO::getInstance().populateVO(
      {.screenResolutionX = 1280, .screenResolutionY = 768, .playingOnComputer = true});
  common::DefaultFonts();
  runtime.pass(100);
  std::vector<double> frames;
  for (const char* type : {Popup::QUERY, Popup::ERROR, Popup::SUCCESS, Popup::MISSING_FILE, Popup::NO_CONNECTION})
    frames.push_back(longestFrame(runtime, type));
  figures::print("longest frame while the first popup opens", frames.front(), "ms");
  figures::print("the same for the next ones", *std::max_element(frames.begin() + 1, frames.end()), "ms");
}
