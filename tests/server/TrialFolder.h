#pragma once

#include <unistd.h>

#include <filesystem>
#include <string>

// A folder of the test's own, which goes with it.
struct TrialFolder {
  TrialFolder() { std::filesystem::create_directories(path); }
  ~TrialFolder() { std::filesystem::remove_all(path); }

  const std::filesystem::path path =
      std::filesystem::temp_directory_path() / ("school-trial-" + std::to_string(getpid()));
};
