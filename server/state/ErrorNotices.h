#pragma once

#include <filesystem>
#include <mutex>
#include <string>
#include <vector>

// The faults that the app reported, one file each.
class ErrorNotices {
 public:
  // The settings name the project and the key that a report must bring.
  ErrorNotices(const std::filesystem::path& folder, const std::filesystem::path& settings);

  bool accepts(const std::string& project, const std::string& key) const;
  // The notice's number.
  int add(const std::string& notice);
  // Oldest first.
  std::vector<std::string> all() const;

 private:
  std::filesystem::path fileOf(int number) const;

  std::filesystem::path folder_;
  std::string project_;
  std::string key_;
  mutable std::mutex mutex_;
  int count_ = 0;
};
