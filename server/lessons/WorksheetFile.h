#pragma once

#include <filesystem>
#include <string>
#include <vector>

// What stands under one "=== title" of a worksheet's file: a paragraph a line, without the empty lines.
struct WorksheetSection {
  std::string title;
  std::vector<std::string> lines;

  // Takes "key: value" out of the lines; empty when there is none.
  std::string take(const std::string& key);
};

// The sections of the file; what stands above the first title is a section without one.
std::vector<WorksheetSection> readWorksheetFile(const std::filesystem::path& file);
