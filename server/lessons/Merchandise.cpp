#include "server/lessons/Merchandise.h"

#include "server/lessons/ContentFile.h"

#include <algorithm>
#include <array>
#include <nlohmann/json.hpp>
#include <string_view>

namespace {

constexpr std::array<std::string_view, 6> TYPES{"colours", "faces", "headwear", "tops", "bottoms", "suits"};

bool isName(const std::string& name) {
  return !name.empty() && std::all_of(name.begin(), name.end(), [](char c) {
    return (c >= 'a' && c <= 'z') || (c >= '0' && c <= '9') || c == '_';
  });
}

// The app takes a reply with this word for a refusal.
bool readsAsRefusal(const Item& item) {
  return (item.title + item.description).find("Error") != std::string::npos;
}

}  // namespace

Merchandise::Merchandise(const std::filesystem::path& file) {
  readContentFile(file, [&](const auto& entries) {
    for (const auto& entry : entries) {
      const Item item{entry.at("type"),         entry.at("name"),  entry.at("price"),
                      entry.value("points", 0), entry.at("title"), entry.at("desc")};
      check(item);
      items_.push_back(item);
    }
  });
}

void Merchandise::check(const Item& item) const {
  const bool known = std::find(TYPES.begin(), TYPES.end(), item.type) != TYPES.end();
  if (!known || !isName(item.name) || find(item.name) || item.price < 0 || readsAsRefusal(item))
    throw std::runtime_error("the shop can't sell \"" + item.name + "\"");
}

const Item* Merchandise::find(const std::string& name) const {
  const auto found =
      std::find_if(items_.begin(), items_.end(), [&](const Item& item) { return item.name == name; });
  return found == items_.end() ? nullptr : &*found;
}
