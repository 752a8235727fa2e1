#include "server/state/ErrorNotices.h"

#include "server/lessons/ContentFile.h"

#include <nlohmann/json.hpp>

ErrorNotices::ErrorNotices(const std::filesystem::path& folder, const std::filesystem::path& settings)
    : files(folder, ".json") {
  readContentFile(settings, [&](const auto& content) {
    content.at("project").get_to(project_);
    content.at("key").get_to(key_);
  });
}

bool ErrorNotices::accepts(const std::string& project, const std::string& key) const {
  return project == project_ && key == key_;
}
