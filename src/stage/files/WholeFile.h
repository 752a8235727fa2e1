#pragma once

#include <string>
#include <string_view>

// Files as a whole. Both operations throw a std::runtime_error that tells the file and the reason, and may be
// called from any thread.
namespace stage::wholefile {

// The ending of a file that is still being written.
constexpr std::string_view UNFINISHED = ".part";

std::string read(const std::string& path);

// The file stands there complete or, after a failure, as it was before. Missing folders on its path are made.
void write(const std::string& path, std::string_view bytes, bool forThisUserOnly = false);

}  // namespace stage::wholefile
