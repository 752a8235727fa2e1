#include <filesystem>
#include <fstream>
#include <iostream>
#include <sstream>

#include "child/players/turtleknock/LevelPlan.h"
#include "child/players/turtleknock/ShotsTable.h"
#include "common/tools/QMJson.h"
#include "knocks/Search.h"
#include "knocks/Sheet.h"
#include "levels/turtleknock/Sketch.h"
#include "stage/Runtime.h"

// Makes levels of the turtle game. To be run in the folder of the project:
//
//   knocks lay SKETCH…             writes levels from levels/turtleknock, and tells what is wrong
//   knocks first 3 world1/02 …     tells what each first shot does, played by 3 processes
//   knocks find 3 world1/02 …      looks for shots that pass a level, and enters them in the table
//   knocks steady 3 world1/02 …    looks only for clumsy shots that need no exact aim
//   knocks play world1/02 35 40    tells what these shots earn
//   knocks judge 3 world1/02 …     tells whether a level is too hard or too easy
//   knocks aim 3 world1/02 …       tells how many pass of those who aim at the turtles
//   knocks sheet FILE.png world1   shows all levels of a world as they settle

namespace {

namespace fs = std::filesystem;

const fs::path LEVELS = "src/turtleknock/levels";

std::string read(const fs::path& path) {
  std::ifstream file(path);
  std::stringstream text;
  text << file.rdbuf();
  if (!file) throw std::runtime_error("Can't read " + path.string());
  return text.str();
}

void write(const fs::path& path, const std::string& text) {
  fs::create_directories(path.parent_path());
  std::ofstream file(path);
  if (!(file << text << std::flush)) throw std::runtime_error("Can't write " + path.string());
}

void lay(const fs::path& sketch) {
  const std::string name = sketch.parent_path().filename() / sketch.stem();
  const std::string text = knocks::Sketch(read(sketch)).levelText();
  write(LEVELS / (name + ".json"), text + "\n");
  if (const std::string fault = knocks::faultOf(text); !fault.empty())
    std::cout << name << " " << fault << "\n";
  if (!name.starts_with("world1")) return;
  const auto& plan = players::LevelPlan::WORLD_01.at(std::stoi(sketch.stem()) - 1);
  for (const std::string& fault : plan.faults(turtleknock::TKLevelLayoutObject(common::QMJson::parse(text))))
    std::cout << name << " " << fault << "\n";
}

std::string line(const knocks::Shots& shots) {
  std::ostringstream text;
  for (const double shot : shots) text << " " << shot;
  return text.str();
}

void find(const std::string& name, int processes) {
  const knocks::Findings found = knocks::findShots(read(LEVELS / (name + ".json")), processes);
  std::cout << name << " ";
  if (!found.fault.empty()) {
    std::cout << found.fault << std::endl;
    return;
  }
  if (!found.ofBest.isPassed) {
    std::cout << "can't be passed, " << found.fewestTurtles << " turtles stay" << std::endl;
    return;
  }
  std::cout << found.ofBest.stars << " stars " << found.ofBest.points << " by" << line(found.best)
            << (found.isSteady ? ", steady" : ", NOT steady") << ", clumsy" << line(found.clumsy) << ", luck "
            << found.luck << std::endl;
  players::ShotsTable table;
  table[name] = {found.best, found.clumsy};
  table.write();
}

void findSteady(const std::string& name, int processes) {
  const knocks::Shots shots = knocks::findSteadyShots(read(LEVELS / (name + ".json")), processes);
  std::cout << name << line(shots) << std::endl;
  if (shots.empty()) return;
  players::ShotsTable table;
  table[name].clumsy = shots;
  table.write();
}

// Too hard when no known shots pass also half a degree off; too easy when most who fire anywhere pass.
void judge(const std::string& name, int processes) {
  const std::string level = read(LEVELS / (name + ".json"));
  const players::KnownShots known = players::ShotsTable().at(name);
  const bool isSteady =
      knocks::isSteady(level, known.best, processes) || knocks::isSteady(level, known.clumsy, processes);
  const double luck = knocks::luckOf(level, processes);
  std::cout << name << " luck " << luck << (isSteady ? "" : ", too hard") << (luck > 0.5 ? ", too easy" : "")
            << std::endl;
}

}  // namespace

int main(int count, char** words) {
  try {
    const std::vector<std::string> rest(words + 2, words + count);
    const std::string deed = words[1];
    std::clog.rdbuf(nullptr);
    if (deed == "sheet") {
      knocks::drawSheet(rest.at(0), LEVELS / rest.at(1));
      return 0;
    }
    stage::StartOptions options = stage::StartOptions::driven();
    options.dataFolder = "tests/knocks";  // There is no art, for nobody looks.
    const stage::Runtime runtime(options);
    if (deed == "lay")
      for (const std::string& sketch : rest) lay(sketch);
    if (deed == "first")
      for (std::size_t i = 1; i < rest.size(); ++i) {
        std::cout << rest[i] << std::endl;
        knocks::showFirstShots(read(LEVELS / (rest[i] + ".json")), std::stoi(rest[0]));
      }
    if (deed == "play") {
      knocks::Shots shots;
      for (std::size_t i = 1; i < rest.size(); ++i) shots.push_back(std::stod(rest[i]));
      const knocks::Outcome outcome = knocks::playShots(read(LEVELS / (rest.at(0) + ".json")), shots);
      std::cout << outcome.stars << " stars, " << outcome.points << std::endl;
    }
    if (deed == "judge")
      for (std::size_t i = 1; i < rest.size(); ++i) judge(rest[i], std::stoi(rest[0]));
    if (deed == "aim")
      for (std::size_t i = 1; i < rest.size(); ++i)
        std::cout << rest[i] << " " << knocks::skillOf(read(LEVELS / (rest[i] + ".json")), std::stoi(rest[0]))
                  << std::endl;
    if (deed == "steady")
      for (std::size_t i = 1; i < rest.size(); ++i) findSteady(rest[i], std::stoi(rest[0]));
    if (deed == "find")
      for (std::size_t i = 1; i < rest.size(); ++i) find(rest[i], std::stoi(rest[0]));
  } catch (const std::exception& fault) {
    std::cerr << fault.what() << "\n";
    return 1;
  }
}
