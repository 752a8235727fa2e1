#include "workshop/books/Dyes.h"

#include <fstream>
#include <sstream>
#include <stdexcept>

namespace workshop {

Dyes::Dyes(const std::filesystem::path& table) {
  std::ifstream file(table);
  if (!file) throw std::runtime_error("cannot read " + table.string());
  for (std::string line; std::getline(file, line);) {
    if (line.empty() || line.front() == '#') continue;
    std::istringstream words(line);
    std::string name, tone;
    words >> name;
    for (auto& colour : families_[name]) {
      words >> tone;
      const auto read = Colour::read(tone);
      if (!read) throw std::runtime_error(table.string() + ": no colour in \"" + line + "\"");
      colour = *read;
    }
  }
}

Colour Dyes::dyed(const Colour& colour, const std::string& family) const {
  for (const auto& [name, tones] : families_) {
    const auto tone = std::find(tones.begin(), tones.end(), colour);
    if (tone != tones.end()) return families_.at(family)[std::size_t(tone - tones.begin())];
  }
  return colour;
}

std::string Dyes::names() const {
  std::string names;
  for (const auto& [name, tones] : families_) names += (names.empty() ? "" : " ") + name;
  return names;
}

}  // namespace workshop
