#pragma once

#include <filesystem>
#include <map>
#include <string>

#include "workshop/books/Dyes.h"
#include "workshop/books/KitPart.h"

namespace workshop {

// The picture-book kit: drawings in folders by kind, found by their names alone, and the dyes for them.
class Kit {
 public:
  explicit Kit(const std::filesystem::path& folder);

  // Throws when there is none of that name.
  const KitPart& part(const std::string& name) const;
  // Whether a sky of that name colours what stands under it.
  bool isLight(const std::string& name) const;
  const Dyes& dyes() const { return dyes_; }

 private:
  std::map<std::string, KitPart> parts_;
  Dyes dyes_;
};

}  // namespace workshop
