#pragma once

#include <string>
#include <string_view>

// Files as a whole, also when several threads or apps work on one. The operations may be called from any
// thread; they throw a std::runtime_error that tells the file and the reason.
namespace stage::wholefile {

// The ending of a file that is still being written.
constexpr std::string_view UNFINISHED = ".part";

std::string read(const std::string& path);

// The file stands there complete or, after a failure, as it was before. Missing folders on its path are made.
void write(const std::string& path, std::string_view bytes, bool forThisUserOnly = false);
// The same, unless the file is there: then that one stays.
void create(const std::string& path, std::string_view bytes, bool forThisUserOnly = false);

// What apps have left half written, here and in all folders below, when they were killed. It never throws.
void removeUnfinished(const std::string& folder);

}  // namespace stage::wholefile
