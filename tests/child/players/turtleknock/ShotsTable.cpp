/*
 * Reads the known shots of each level into the map on construction, and writes the whole map back
 * in the same form.
 */
#include "child/players/turtleknock/ShotsTable.h"

#include <fstream>
#include <sstream>

namespace players {

namespace {

constexpr const char* PATH = "tests/turtleknock/levels/shots.txt";
constexpr const char* CLUMSY = "clumsy";

}  // namespace

ShotsTable::ShotsTable() {
  std::ifstream file(PATH);
  for (std::string line; std::getline(file, line);) {
    std::istringstream words(line);
    std::string level, word;
    words >> level;
    KnownShots& shots = (*this)[level];
    // Numbers go to the best shots until the word clumsy turns the pointer to the other list:
    // "world1/01 45 clumsy 30" gives best {45} and clumsy {30}.
    std::vector<double>* list = &shots.best;
    while (words >> word)
      if (word == CLUMSY)
        list = &shots.clumsy;
      else
        list->push_back(std::stod(word));
  }
}

void ShotsTable::write() const {
  std::ofstream file(PATH);
  for (const auto& [level, shots] : *this) {
    file << level;
    for (const double shot : shots.best) file << " " << shot;
    file << " " << CLUMSY;
    for (const double shot : shots.clumsy) file << " " << shot;
    file << "\n";
  }
}

}  // namespace players
