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

// The same without the colours, for pictures that are parts of others or made from them; without a fact only
// whether the picture can be drawn.
std::vector<std::string> faultsOfForm(const std::filesystem::path& picture, const Fact* fact = nullptr);

}  // namespace workshop
