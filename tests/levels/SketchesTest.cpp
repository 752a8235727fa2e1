// What the games hold is what the sketches say: who changes one and forgets the other learns it here.

#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <sstream>

#include "flights/LevelFaults.h"
#include "levels/penpen/Sketch.h"
#include "levels/turtleknock/Sketch.h"
#include "turtleknock/levels/LevelTexts.h"

namespace {

namespace fs = std::filesystem;

// A file that can't be opened gives an empty text and no error here.
std::string read(const fs::path& path) {
  std::stringstream text;
  text << std::ifstream(path).rdbuf();
  return text.str();
}

// The folder is listed in no fixed order, so callers take the number of a level from the file name
// and not from its place in this list.
std::vector<fs::path> sketchesIn(const fs::path& folder) {
  std::vector<fs::path> sketches;
  for (const fs::directory_entry& entry : fs::directory_iterator(folder))
    if (entry.path().extension() == ".txt") sketches.push_back(entry.path());
  return sketches;
}

// Records are compared as texts, so a failed check shows the records that differ.
std::vector<std::string> lines(penpen::Level level) {
  std::vector<std::string> lines;
  for (const common::PobObject& record : level) lines.push_back(record.toString());
  return lines;
}

TEST(Sketches, OfTheTurtleGameAreItsLevels) {
  const std::vector<std::vector<std::string_view>> worlds = turtleknock::levelTexts();
  for (std::size_t world = 0; world < worlds.size(); ++world) {
    // The path is relative, so the test has to run from the folder that holds "levels".
    const auto sketches = sketchesIn("levels/turtleknock/world" + std::to_string(world + 1));
    EXPECT_EQ(sketches.size(), worlds[world].size());
    for (const fs::path& sketch : sketches)
      EXPECT_EQ(worlds[world].at(std::stoi(sketch.stem()) - 1),
                knocks::Sketch(read(sketch)).levelText() + "\n")
          << sketch;
  }
}

TEST(Sketches, OfThePenguinGameAreItsLevels) {
  const auto sketches = sketchesIn("levels/penpen");
  EXPECT_EQ(sketches.size(), 15u) << "the first level is given";
  for (const fs::path& sketch : sketches) {
    const int place = std::stoi(sketch.stem()) - 1;
    std::vector<common::PobObject> records = levels::Sketch(read(sketch)).records();
    // The end portal comes from the flight plan, not from the sketch. It is added last because the
    // order of the records counts in the comparison.
    records.push_back(flights::LevelPlan::ALL.at(place).endPortal);
    EXPECT_EQ(lines(penpen::LevelConsts::LEVELS_AR.at(place)), lines(records)) << sketch;
  }
}

}  // namespace
