#include "stage/files/WholeFile.h"

#include <fcntl.h>
#include <unistd.h>

#include <cerrno>
#include <filesystem>
#include <system_error>

namespace stage::wholefile {

namespace {

[[noreturn]] void fail(const std::string& path) {
  throw std::system_error(errno, std::generic_category(), path);
}

class Descriptor {
 public:
  Descriptor(const std::string& path, int flags, mode_t mode = 0)
      : path_(path), number_(::open(path.c_str(), flags | O_CLOEXEC, mode)) {
    if (number_ < 0) fail(path);
  }
  ~Descriptor() { ::close(number_); }
  Descriptor(const Descriptor&) = delete;
  Descriptor& operator=(const Descriptor&) = delete;

  std::size_t read(char* bytes, std::size_t size) { return checked(::read(number_, bytes, size)); }
  std::size_t write(std::string_view bytes) { return checked(::write(number_, bytes.data(), bytes.size())); }
  void flush() { checked(::fsync(number_)); }

 private:
  std::size_t checked(ssize_t result) {
    if (result < 0) fail(path_);
    return static_cast<std::size_t>(result);
  }

  std::string path_;
  int number_;
};

}  // namespace

std::string read(const std::string& path) {
  Descriptor file(path, O_RDONLY);
  std::string bytes;
  char part[65536];
  while (const std::size_t count = file.read(part, sizeof(part))) bytes.append(part, count);
  return bytes;
}

void write(const std::string& path, std::string_view bytes, bool forThisUserOnly) {
  std::filesystem::create_directories(std::filesystem::path(path).parent_path());
  const std::string unfinished = path + std::string(UNFINISHED);
  ::unlink(unfinished.c_str());
  try {
    Descriptor file(unfinished, O_WRONLY | O_CREAT | O_EXCL, forThisUserOnly ? 0600 : 0644);
    while (!bytes.empty()) bytes.remove_prefix(file.write(bytes));
    file.flush();
    if (::rename(unfinished.c_str(), path.c_str()) != 0) fail(path);
  } catch (...) {
    ::unlink(unfinished.c_str());
    throw;
  }
}

}  // namespace stage::wholefile
