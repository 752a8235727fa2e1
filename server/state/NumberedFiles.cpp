#include "server/state/NumberedFiles.h"

#include <cerrno>
#include <cstdio>
#include <fstream>
#include <iterator>

namespace {

// Of all who try at the same time, one creates it.
bool create(const std::filesystem::path& file) {
  std::FILE* const made = std::fopen(file.c_str(), "wx");
  if (!made && errno != EEXIST) throw std::runtime_error(file.string() + " can't be written");
  return made && std::fclose(made) == 0;
}

}  // namespace

NumberedFiles::NumberedFiles(std::filesystem::path folder, std::string ending)
    : folder_(std::move(folder)), ending_(std::move(ending)) {
  std::filesystem::create_directories(folder_);
}

int NumberedFiles::add(const std::string& text) {
  const std::lock_guard lock(mutex_);
  int number = 1;
  while (!create(fileOf(number))) ++number;
  std::ofstream stream(fileOf(number), std::ios::binary);
  stream << text;
  stream.close();
  if (!stream) throw std::runtime_error(fileOf(number).string() + " can't be written");
  return number;
}

std::vector<std::string> NumberedFiles::all() const {
  const std::lock_guard lock(mutex_);
  std::vector<std::string> texts;
  for (int number = 1; std::filesystem::exists(fileOf(number)); ++number) {
    std::ifstream stream(fileOf(number), std::ios::binary);
    texts.emplace_back(std::istreambuf_iterator<char>(stream), std::istreambuf_iterator<char>());
  }
  return texts;
}

std::filesystem::path NumberedFiles::fileOf(int number) const {
  return folder_ / (std::to_string(number) + ending_);
}
