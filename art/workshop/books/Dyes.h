#pragma once

#include <array>
#include <filesystem>
#include <map>
#include <string>

#include "workshop/books/Colour.h"

namespace workshop {

// The families of colours that parts of the picture books can be dyed with, each in a light, a main and a
// dark tone.
class Dyes {
 public:
  explicit Dyes(const std::filesystem::path& table);

  bool has(const std::string& family) const { return families_.contains(family); }
  // The tone of `family` that matches the colour's tone in its own family. What has no family stays.
  Colour dyed(const Colour& colour, const std::string& family) const;
  std::string names() const;

 private:
  std::map<std::string, std::array<Colour, 3>> families_;
};

}  // namespace workshop
