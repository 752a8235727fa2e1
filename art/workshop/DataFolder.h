#pragma once

#include <filesystem>

#include "workshop/Facts.h"

namespace workshop {

// The folder that the app reads its art from: library/ with a picture or sound for every class, drawn or
// standing in, and fonts/ with their licences; beside them served/ with the pictures that the school server
// hands out.
class DataFolder {
 public:
  DataFolder(std::filesystem::path art, std::filesystem::path data);

  void make();

 private:
  std::filesystem::path placeOf(const std::filesystem::path& drawing) const;
  void addDrawings();
  void addPlaceholder(const Fact& fact);
  void addSound(const Fact& fact);
  void addFonts();

  std::filesystem::path art_;
  std::filesystem::path data_;
};

}  // namespace workshop
