#include "server/state/ErrorNotices.h"

#include "server/lessons/ContentFile.h"

#include <fstream>
#include <iterator>
#include <nlohmann/json.hpp>

ErrorNotices::ErrorNotices(const std::filesystem::path& folder, const std::filesystem::path& settings)
    : folder_(folder) {
  const auto content = readContentFile(settings);
  project_ = content.at("project");
  key_ = content.at("key");
  std::filesystem::create_directories(folder_);
  while (std::filesystem::exists(fileOf(count_ + 1))) ++count_;
}

bool ErrorNotices::accepts(const std::string& project, const std::string& key) const {
  return project == project_ && key == key_;
}

int ErrorNotices::add(const std::string& notice) {
  const std::lock_guard lock(mutex_);
  std::ofstream stream(fileOf(count_ + 1), std::ios::binary);
  stream << notice;
  stream.close();
  if (!stream) throw std::runtime_error("an error notice can't be kept");
  return ++count_;
}

std::vector<std::string> ErrorNotices::all() const {
  const std::lock_guard lock(mutex_);
  std::vector<std::string> notices;
  for (int number = 1; number <= count_; ++number) {
    std::ifstream stream(fileOf(number), std::ios::binary);
    notices.emplace_back(std::istreambuf_iterator<char>(stream), std::istreambuf_iterator<char>());
  }
  return notices;
}

std::filesystem::path ErrorNotices::fileOf(int number) const {
  return folder_ / (std::to_string(number) + ".json");
}
