#include "turtleknock/levels/TurtleKnockLevelConsts.h"

#include "common/tools/QMJson.h"
#include "turtleknock/levels/LevelTexts.h"

namespace turtleknock {

const std::vector<TurtleKnockLevelConsts::World>& TurtleKnockLevelConsts::ALL_WORLDS_AR() {
  static const std::vector<World> worlds = [] {
    std::vector<World> read;
    for (const std::vector<std::string_view>& texts : levelTexts()) {
      World& world = read.emplace_back();
      for (const std::string_view text : texts) world.emplace_back(common::QMJson::parse(text));
    }
    return read;
  }();
  return worlds;
}

int worldCount() { return static_cast<int>(TurtleKnockLevelConsts::ALL_WORLDS_AR().size()); }

int levelsOf(int worldNum) {
  if (worldNum < 1 || worldNum > worldCount()) return 0;
  return static_cast<int>(TurtleKnockLevelConsts::ALL_WORLDS_AR()[worldNum - 1].size());
}

}  // namespace turtleknock
