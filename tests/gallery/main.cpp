#include <filesystem>
#include <fstream>
#include <iostream>
#include <string>

#include "child/driver/Actions.h"
#include "common/records/FlashVarsVO.h"
#include "common/records/device/CapabilityUtility.h"
#include "common/widgets/QMView.h"
#include "common/widgets/text/App1Fonts.h"
#include "common/widgets/text/ArcadeModuleFonts.h"
#include "common/widgets/text/ComprehensionFonts.h"
#include "common/widgets/text/DefaultFonts.h"
#include "gallery/Gallery.h"

// Shows the runtime and the components at work.
//
//   gallery                            in a window
//   gallery --shot DIR                 without a display: writes every page to DIR as PNG
//   gallery --actions FILE --shot DIR  without a display: does what the file says (see driver/Actions.h)

namespace {

// What a lobby and its screens do at their start: components need the faces, the scale amount and their
// sounds.
void prepareComponents(const stage::Stage& stage) {
  const common::CapabilityObject device =
      common::CapabilityUtility::determineCapabilities(stage.stageWidth(), stage.stageHeight());
  common::FlashVarsVO::getInstance().populateVO({.os = device.os,
                                                 .device = device.device,
                                                 .screenResolutionX = device.screenResolutionX,
                                                 .screenResolutionY = device.screenResolutionY,
                                                 .scaleAmount = device.scaleAmount,
                                                 .playingOnComputer = device.playingOnComputer,
                                                 .yScaleAmount = device.yScaleAmount});
  common::DefaultFonts();
  common::App1Fonts();
  common::ComprehensionFonts();
  common::ArcadeModuleFonts();
  stage::make<common::QMView>()->precacheSoundEffects();
}

void writePages(driver::User& user, gallery::Gallery& pages, const std::string& folder) {
  for (int i = 0; i < static_cast<int>(gallery::PAGES.size()); ++i) {
    pages.show(i);
    user.wait(700);
    const std::string path =
        folder + "/" + std::to_string(i + 1) + "-" + std::string(gallery::PAGES[i].title) + ".png";
    user.writePicture(path);
    std::cout << path << std::endl;
  }
}

}  // namespace

int main(int count, char** words) try {
  std::string folder;
  std::string actions;
  for (int i = 1; i + 1 < count; i += 2) {
    if (words[i] == std::string("--shot")) folder = words[i + 1];
    if (words[i] == std::string("--actions")) actions = words[i + 1];
  }
  stage::StartOptions options;
  options.title = "Gallery";
  if (!folder.empty()) {
    options = stage::StartOptions::driven();
    options.display = stage::StartOptions::Display::HIDDEN_WINDOW;
    std::filesystem::create_directories(folder);
  }
  stage::Runtime runtime(options);
  prepareComponents(runtime.stage());
  const auto pages = stage::make<gallery::Gallery>();
  runtime.stage().addChild(pages);
  if (folder.empty()) {
    runtime.run();
    return 0;
  }
  driver::User user(runtime);
  if (actions.empty()) {
    writePages(user, *pages, folder);
  } else {
    std::ifstream list(actions);
    if (!list) throw std::runtime_error("cannot read " + actions);
    driver::act(user, list, folder);
  }
  return 0;
} catch (const std::exception& error) {
  std::cerr << error.what() << std::endl;
  return 1;
}
