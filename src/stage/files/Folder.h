#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace stage {

// A folder of the app, and what lies in it and below. All paths given to it are relative to it; one that
// would leave it is refused with a std::invalid_argument.
class Folder {
 public:
  explicit Folder(std::string path) : path_(std::move(path)) {}

  // Where the app keeps its own files for this user.
  static std::string appStorage();

  const std::string& path() const { return path_; }
  std::string resolve(std::string_view relative) const;

  bool exists(std::string_view relative = {}) const;
  // With all missing folders on its path; false when it can't be made.
  bool make(std::string_view relative = {}) const;
  // The names of all direct entries, in the order of text::compare; none when there is no such folder.
  std::vector<std::string> list(std::string_view relative = {}) const;
  // A file, or a folder with all that is in it.
  void remove(std::string_view relative) const;

 private:
  std::string path_;
};

// Files as addresses: file:// and the path, each of its names percent-encoded.
std::string fileAddress(std::string_view path);
bool isFileAddress(std::string_view address);
std::string filePath(std::string_view address);

}  // namespace stage
