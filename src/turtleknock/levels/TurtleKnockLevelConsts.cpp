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

int levelsOf(int worldNum) {
  const auto& worlds = TurtleKnockLevelConsts::ALL_WORLDS_AR();
  const bool isWorld = worldNum >= 1 && worldNum <= static_cast<int>(worlds.size());
  return isWorld ? static_cast<int>(worlds[worldNum - 1].size()) : 0;
}

}  // namespace turtleknock
