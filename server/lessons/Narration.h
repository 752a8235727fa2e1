#pragma once

#include <filesystem>
#include <map>
#include <optional>
#include <string>
#include <vector>

// The words of the picture books, which the voice reads exactly as they are printed.
class Narration {
 public:
  // The build makes the file; without one there are no books.
  explicit Narration(const std::filesystem::path& file);

  // Pages with words count from 1. Nothing for books and pages that the school doesn't know.
  std::optional<std::string> page(const std::string& book, const std::string& number) const;

 private:
  std::map<std::string, std::vector<std::string>> pages_;
};
