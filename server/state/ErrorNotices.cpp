#include "server/state/ErrorNotices.h"

#include "server/lessons/ContentFile.h"

#include <nlohmann/json.hpp>

ErrorNotices::ErrorNotices(const std::filesystem::path& folder, const std::filesystem::path& settings)
    : files(folder, ".json") {
  const auto content = readContentFile(settings);
  project_ = content.at("project");
  key_ = content.at("key");
}

bool ErrorNotices::accepts(const std::string& project, const std::string& key) const {
  return project == project_ && key == key_;
}
