#include "players/turtleknock/LevelPlan.h"

#include <set>

namespace players {

const std::vector<LevelPlan> LevelPlan::WORLD_01 = {
    {5, 4000, 5000, 785, {{"MetalMed_1", 3}, {"TurtleBlue_1", 3}}},
    {4, 4500, 5500, 657, {{"Crate_1", 3}, {"MetalLarge_1", 3}, {"MetalMed_1", 1}, {"Raft_1", 2}, {"StoneLarge_1", 1}, {"TurtleBlue_1", 2}}},
    {7, 9000, 11500, 844, {{"MetalLarge_1", 5}, {"StoneMed_1", 6}, {"TurtleBlue_1", 6}, {"Wheel_1", 5}, {"WoodLarge_1", 4}, {"WoodSmall_1", 6}}},
    {7, 13000, 15000, 970, {{"GlassThin_1", 36}, {"MetalLarge_0.73", 4}, {"TurtleBlue_1", 7}}},
    {5, 4000, 5000, 1143, {{"MetalCircle_0.73", 24}, {"MetalMed_1", 64}, {"TurtleBlue_1", 3}}},
    {5, 6000, 7000, 1424, {{"GlassThin_1", 4}, {"GlassThin_1.44", 1}, {"MetalCircle_1", 15}, {"MetalCorner_1", 11}, {"MetalLarge_1", 3}, {"MetalMed_0.6", 1}, {"MetalMed_1", 38}, {"StoneThin_1", 6}, {"TurtleBlue_1", 4}, {"Wheel_1", 3}, {"WoodLarge_1", 1}}},
    {6, 6000, 7000, 1235, {{"MetalCircle_1", 5}, {"MetalCorner_1", 5}, {"MetalLarge_1", 21}, {"MetalMed_1", 1}, {"MetalSquare_1", 4}, {"StoneLarge_1.43", 1}, {"TurtleBlue_1", 4}, {"Wheel_1", 1}, {"WoodLarge_0.52", 1}, {"WoodMed_1", 3}}},
    {6, 7000, 8000, 997, {{"MetalCorner_1", 8}, {"StoneLarge_1", 3}, {"TurtleBlue_1", 5}, {"WoodMed_1", 8}}},
    {5, 4400, 5400, 846, {{"MetalCorner_1", 5}, {"MetalLarge_1", 10}, {"StoneLarge_1", 6}, {"StoneMed_1", 4}, {"StoneMed_1.19", 2}, {"TurtleBlue_1", 4}, {"WoodMed_1", 1}, {"WoodMed_1.3", 1}, {"WoodSmall_1", 2}}},
    {5, 10000, 14000, 888, {{"MetalMed_1", 3}, {"StoneThin_1", 21}, {"TurtleBlue_1", 5}, {"WoodLarge_1", 2}, {"WoodMed_1", 12}, {"WoodSmall_1", 6}}},
    {8, 8000, 10000, 1043, {{"GlassLarge_1", 8}, {"MetalCircle_1", 2}, {"MetalLarge_1", 5}, {"MetalMed_1", 7}, {"StoneMed_1", 1}, {"TurtleBlue_1", 3}, {"Wheel_1", 1}, {"WoodLarge_1", 2}, {"WoodMed_1", 22}}},
    {7, 9000, 10000, 1057, {{"GlassMed_1", 10}, {"GlassSmall_1", 12}, {"MetalCorner_1", 4}, {"MetalLarge_1", 3}, {"TurtleBlue_1", 5}, {"WoodLarge_1", 3}, {"WoodMed_1", 3}, {"WoodSmall_1", 14}}},
    {6, 6900, 7900, 1061, {{"GlassLarge_1", 12}, {"MetalCorner_1", 6}, {"MetalLarge_1", 6}, {"TurtleBlue_1", 3}}},
    {5, 7500, 8500, 997, {{"GlassMed_1", 1}, {"MetalCorner_0.86", 3}, {"MetalLarge_1", 7}, {"MetalMed_1", 3}, {"OilDrum_1", 10}, {"StoneLarge_1", 4}, {"StoneMed_1", 1}, {"TurtleBlue_1", 2}, {"WoodLarge_1", 2}, {"WoodMed_1", 1}}},
    {6, 4500, 5400, 867, {{"GlassLarge_1", 8}, {"GlassThin_1.88", 2}, {"MetalCorner_1", 2}, {"MetalLarge_1", 8}, {"MetalSquare_1", 1}, {"StoneMed_1", 5}, {"TurtleBlue_1", 3}, {"WoodLarge_1", 3}, {"WoodMed_1", 1}}},
    {8, 14000, 15000, 1050, {{"GlassMed_1", 15}, {"GlassSmall_1", 2}, {"GlassThin_1", 30}, {"MetalMed_1", 7}, {"TurtleBlue_1", 5}}},
    {8, 4500, 5500, 819, {{"GlassMed_1", 8}, {"GlassThin_1", 4}, {"MetalLarge_1", 3}, {"MetalMed_1", 5}, {"StoneLarge_1", 1}, {"StoneMed_1", 5}, {"StoneSmall_1", 2}, {"TurtleBlue_1", 1}, {"WoodMed_0.96", 2}}},
    {8, 7000, 8000, 1498, {{"GlassLarge_1", 3}, {"GlassMed_1", 3}, {"MetalMed_1", 6}, {"TurtleBlue_1", 6}}},
    {7, 5000, 6000, 1246, {{"GlassLarge_1", 2}, {"GlassMed_1", 2}, {"GlassThin_1", 4}, {"MetalCorner_1", 8}, {"MetalLarge_1", 4}, {"MetalMed_1", 5}, {"TurtleBlue_1", 4}}},
    {8, 5000, 6000, 1688, {{"MetalLarge_1", 21}, {"MetalMed_1", 4}, {"TurtleBlue_1", 4}}},
};

std::vector<std::string> LevelPlan::faults(const turtleknock::TKLevelLayoutObject& level) const {
  std::vector<std::string> faults;
  const auto compare = [&](const std::string& what, double is, double wanted) {
    if (is != wanted)
      faults.push_back(what + ": " + stage::numberText(is) + " in place of " + stage::numberText(wanted));
  };
  compare("shots", level.numOfShots(), shots);
  compare("two stars", level.twoStarThreshold(), twoStar);
  compare("three stars", level.threeStarThreshold(), threeStar);
  double furthest = 0;
  std::map<std::string, int> placed;
  for (const turtleknock::TKPobObject& piece : level.levelAr()) {
    furthest = std::max(furthest, piece.origX);
    ++placed[piece.key()];
  }
  compare("furthest x", furthest, furthestX);
  std::set<std::string> keys;
  for (const auto& [key, number] : pieces) keys.insert(key);
  for (const auto& [key, number] : placed) keys.insert(key);
  for (const std::string& key : keys) compare(key, placed[key], pieces.contains(key) ? pieces.at(key) : 0);
  return faults;
}

}  // namespace players
