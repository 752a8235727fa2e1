#pragma once

#include <filesystem>
#include <set>
#include <string>
#include <vector>

#include "workshop/Facts.h"

namespace workshop {

// Says what is wrong with a drawn picture: form, labels, frames, size, origin, colours off the palette.
class PictureCheck {
 public:
  explicit PictureCheck(const std::filesystem::path& palette);

  std::vector<std::string> faultsOf(const Fact& fact, const std::filesystem::path& picture) const;

 private:
  std::vector<std::string> strangeColours(const Fact& fact, const std::filesystem::path& picture) const;

  std::set<std::string> palette_;
};

}  // namespace workshop
