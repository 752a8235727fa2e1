#include "server/lessons/Narration.h"

#include "server/lessons/ContentFile.h"
#include "server/web/Text.h"

#include <nlohmann/json.hpp>

Narration::Narration(const std::filesystem::path& file) {
  if (!file.empty()) readContentFile(file, [&](const auto& pages) { pages.get_to(pages_); });
}

std::optional<std::string> Narration::page(const std::string& book, const std::string& number) const {
  const auto found = pages_.find(book);
  const std::optional<int> page = wholeNumber(number);
  if (found == pages_.end() || !page || *page < 1 || *page > int(found->second.size())) return std::nullopt;
  return found->second[*page - 1];
}
