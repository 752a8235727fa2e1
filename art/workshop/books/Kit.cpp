#include "workshop/books/Kit.h"

#include <stdexcept>

namespace workshop {

Kit::Kit(const std::filesystem::path& folder) : dyes_(folder / "dyes.txt") {
  for (const auto& entry : std::filesystem::recursive_directory_iterator(folder)) {
    const auto& file = entry.path();
    if (file.extension() == ".svg" && !parts_.try_emplace(file.stem().string(), file).second)
      throw std::runtime_error("two parts of the kit are called " + file.stem().string());
  }
}

const KitPart& Kit::part(const std::string& name) const {
  const auto found = parts_.find(name);
  if (found == parts_.end()) throw std::runtime_error("the kit has no part \"" + name + "\"");
  return found->second;
}

bool Kit::isLight(const std::string& name) const {
  const auto found = parts_.find(name);
  return found != parts_.end() && !found->second.setting("data-tint").empty();
}

}  // namespace workshop
