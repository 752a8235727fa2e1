#pragma once

#include <filesystem>
#include <nlohmann/json_fwd.hpp>
#include <vector>

// Reads one of the school's content files; the error of a file that can't be read names it.
nlohmann::ordered_json readContentFile(const std::filesystem::path& file);

// The files with that ending, but none that an editor keeps beside them: "kite.txt~", ".#kite.txt".
std::vector<std::filesystem::path> contentFiles(const std::filesystem::path& folder,
                                                const std::string& ending);
