#include "stage/files/Folder.h"

#include <cstdlib>
#include <filesystem>

#include "stage/files/WholeFile.h"
#include "stage/values/Encoding.h"
#include "stage/values/Text.h"

namespace stage {

namespace {

namespace fs = std::filesystem;

constexpr std::string_view FILE_SCHEME = "file://";

}  // namespace

std::string Folder::appStorage() {
  const char* data = std::getenv("XDG_DATA_HOME");
  if (data && *data == '/') return data + std::string("/literacy");
  const char* home = std::getenv("HOME");
  return (home && *home ? home : fs::temp_directory_path().string()) + std::string("/.local/share/literacy");
}

std::string Folder::resolve(std::string_view relative) const {
  const fs::path inside = fs::path(relative).lexically_normal();
  const bool leaves = inside.is_absolute() || (!inside.empty() && *inside.begin() == "..");
  if (leaves || relative.find('\0') != std::string_view::npos)
    throw std::invalid_argument("path outside of the app's folder: " + std::string(relative));
  return (fs::path(path_) / inside).string();
}

bool Folder::exists(std::string_view relative) const {
  std::error_code error;
  return fs::exists(resolve(relative), error);
}

bool Folder::make(std::string_view relative) const {
  std::error_code error;
  fs::create_directories(resolve(relative), error);
  return !error;
}

std::vector<std::string> Folder::list(std::string_view relative) const {
  std::vector<std::string> names;
  std::error_code error;
  for (fs::directory_iterator entry(resolve(relative), error), end; !error && entry != end;
       entry.increment(error))
    if (entry->path().extension() != wholefile::UNFINISHED)
      names.push_back(entry->path().filename().string());
  std::sort(names.begin(), names.end(), text::before);
  return names;
}

void Folder::remove(std::string_view relative) const {
  std::error_code error;
  fs::remove_all(resolve(relative), error);
}

std::string fileAddress(std::string_view path) {
  return std::string(FILE_SCHEME) + encoding::pathEncoded(path);
}

bool isFileAddress(std::string_view address) { return address.starts_with(FILE_SCHEME); }

std::string filePath(std::string_view address) {
  return isFileAddress(address) ? encoding::percentDecoded(address.substr(FILE_SCHEME.size()))
                                : std::string();
}

}  // namespace stage
