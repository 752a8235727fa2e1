/*
 * Turns sketches into level headers and draws levels with flights through them. A .txt word is
 * read, completed with the end portal, written as a header and then shown. A number shows the
 * level already compiled into the program, so a header just written is seen that way only after a
 * rebuild. Faults found in a level are printed and the picture is still drawn, whereas an
 * exception ends the run and leaves the later words undone.
 */
#include <filesystem>
#include <fstream>
#include <iostream>
#include <sstream>

#include "flights/Flight.h"
#include "flights/LevelFaults.h"
#include "flights/LevelPicture.h"
#include "levels/penpen/Sketch.h"

// Lays out levels and shows them: levels FOLDER 3 levels/penpen/05-STEPS.txt …
//
// Of each it writes one long picture into the folder, and tells what is wrong with it. A sketch is also
// written to where the game takes the level from, src/penpen/levels/STEPS.h.

namespace {

namespace fs = std::filesystem;
using common::PobObject;

void write(const fs::path& path, const std::string& name, penpen::Level level) {
  std::ofstream out(path);
  out << "#pragma once\n\n#include \"common/tools/objects/PobObject.h\"\n\nnamespace penpen {\n\n"
      << "inline constexpr common::PobObject " << name << "[] = {\n";
  for (const PobObject& record : level) {
    out << "    {\"" << record.itemType << "\", " << record.origX << ", " << record.origY;
    // Left out at 1, so that the field takes its default.
    if (record.scale != 1) out << ", " << record.scale;
    out << "},\n";
  }
  out << "};\n\n}  // namespace penpen\n";
  // The flush brings out errors that would otherwise wait for the destructor, which reports none;
  // a file that never opened fails here too.
  if (!out.flush()) throw std::runtime_error("Can't write " + path.string());
}

void show(int levelNum, penpen::Level level, const fs::path& folder,
          const std::map<std::string, levels::Way>& ways) {
  std::cout << levelNum << " " << flights::LevelPlan::ALL.at(levelNum - 1).name << "\n";
  for (const auto& faults :
       {flights::faultsOfRecords(levelNum, level), flights::faultsOfFlights(levelNum, level)})
    for (const std::string& fault : faults) std::cout << "  " << fault << "\n";
  const flights::Course course(level, flights::clearance(levelNum));
  std::vector<flights::Flight> flights;
  if (ways.empty()) flights = flights::findFlights(course, flights::rhythm(levelNum));
  for (const auto& [name, way] : ways) {
    // A fresh copy for each way, or the bands of earlier ways would narrow the course too.
    flights::Course narrow = course;
    // A way needs at least one point, since its first and last x bound the stretch.
    narrow.keepNear([&](double x) { return levels::heightOn(way, x); }, 30, way.front().x, way.back().x);
    if (const auto flight = flights::findFlight(narrow, flights::rhythm(levelNum))) {
      flights.push_back(*flight);
    } else {
      std::cout << "  Nobody can fly along " << name << "\n";
    }
  }
  std::vector<std::vector<double>> lines;
  for (const flights::Flight& flight : flights) lines.push_back(flight.heights);
  levels::writeLevelPicture(level, lines, folder / (std::to_string(levelNum) + ".png"));
}

void lay(const fs::path& path, const fs::path& folder) {
  std::ifstream file(path);
  std::stringstream text;
  text << file.rdbuf();
  if (!file) throw std::runtime_error("Can't read " + path.string());
  // For "05-STEPS" the name is "STEPS" and the number 5, as stoi stops at the dash. The number
  // needs two digits: "5-STEPS" would give the name "TEPS".
  const std::string stem = path.stem(), name = stem.substr(3);
  const int levelNum = std::stoi(stem);
  const levels::Sketch sketch(text.str());
  std::vector<PobObject> records = sketch.records();
  records.push_back(flights::LevelPlan::ALL.at(levelNum - 1).endPortal);
  write(path.parent_path() / "../../src/penpen/levels" / (name + ".h"), name, records);
  show(levelNum, records, folder, sketch.ways());
}

}  // namespace

int main(int count, char** words) {
  try {
    if (count > 1) fs::create_directories(words[1]);
    for (int word = 2; word < count; ++word) {
      const std::string level = words[word];
      if (level.ends_with(".txt")) {
        lay(level, words[1]);
      } else {
        show(std::stoi(level), penpen::LevelConsts::LEVELS_AR.at(std::stoi(level) - 1), words[1], {});
      }
    }
  } catch (const std::exception& fault) {
    std::cerr << fault.what() << "\n";
    return 1;
  }
}
