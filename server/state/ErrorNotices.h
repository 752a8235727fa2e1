#pragma once

#include "server/state/NumberedFiles.h"

#include <filesystem>
#include <string>

// The faults that the app reported.
class ErrorNotices {
 public:
  // The settings name the project and the key that a report must bring.
  ErrorNotices(const std::filesystem::path& folder, const std::filesystem::path& settings);

  bool accepts(const std::string& project, const std::string& key) const;

  NumberedFiles files;

 private:
  std::string project_;
  std::string key_;
};
