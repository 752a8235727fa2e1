#include "knocks/Sheet.h"

#include <cstdlib>
#include <fstream>
#include <set>
#include <sstream>

#include "arcade/game/QMSceneManager.h"
#include "child/players/turtleknock/KnockPlayer.h"
#include "common/records/FlashVarsVO.h"
#include "stage/Runtime.h"
#include "turtleknock/records/TurtleKnockModuleVO.h"

namespace knocks {

namespace {

constexpr int COLUMNS = 4;
constexpr double SCALE = 0.3;
constexpr double WIDTH = 1720 * SCALE;
constexpr double HEIGHT = 800 * SCALE;

}  // namespace

void drawSheet(const std::string& picture, const std::filesystem::path& levels) {
  std::set<std::filesystem::path> files;
  for (const auto& file : std::filesystem::directory_iterator(levels)) files.insert(file.path());
  common::FlashVarsVO::getInstance().populateVO({.screenResolutionX = 1280, .screenResolutionY = 768});
  stage::StartOptions options = stage::StartOptions::driven();
  options.screenWidth = int(COLUMNS * WIDTH);
  const int rows = static_cast<int>(files.size() + COLUMNS - 1) / COLUMNS;
  // A wider screen would show its middle only.
  options.screenHeight = std::max(int(rows * HEIGHT), options.screenWidth * 3 / 5);
  stage::Runtime runtime(options);
  int place = 0;
  for (const auto& path : files) {
    auto& chosen = turtleknock::TurtleKnockModuleVO::getInstance();
    chosen.levelTest = true;
    chosen.worldNum = levels.filename().string().back() - '0';
    chosen.levelNum = 1;
    std::stringstream text;
    text << std::ifstream(path).rdbuf();
    chosen.level = text.str();
    const auto player = stage::make<players::KnockPlayer>();
    const auto scene = stage::make<arcade::QMSceneManager>(player->round().gameRipper()->clone(SCALE), SCALE);
    scene->setPlace(place % COLUMNS * WIDTH, place / COLUMNS * HEIGHT);
    runtime.stage().addChild(scene);
    scene->updateScene(player->round().scene());
    ++place;
  }
  runtime.pass(100);
  runtime.picture()->writePng(picture);
}

}  // namespace knocks
