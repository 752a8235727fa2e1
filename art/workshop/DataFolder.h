#pragma once

#include <filesystem>

#include "workshop/Facts.h"

namespace workshop {

// The folder that the app reads its art from: library/ with a picture or sound for every class, drawn or
// standing in, and fonts/ with their licences.
class DataFolder {
 public:
  DataFolder(std::filesystem::path art, std::filesystem::path data);

  void make();

 private:
  void addPicture(const Fact& fact);
  void addSound(const Fact& fact);
  void addFonts();

  std::filesystem::path art_;
  std::filesystem::path data_;
};

}  // namespace workshop
