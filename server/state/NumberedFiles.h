#pragma once

#include <filesystem>
#include <mutex>
#include <string>
#include <vector>

// Texts in a folder, one file each, numbered from 1 on. Several schools may write there.
class NumberedFiles {
 public:
  // The ending comes behind the numbers.
  NumberedFiles(std::filesystem::path folder, std::string ending);

  // The text's number.
  int add(const std::string& text);
  // Oldest first.
  std::vector<std::string> all() const;

 private:
  std::filesystem::path fileOf(int number) const;

  std::filesystem::path folder_;
  std::string ending_;
  mutable std::mutex mutex_;
};
