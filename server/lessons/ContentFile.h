#pragma once

#include <filesystem>
#include <nlohmann/json_fwd.hpp>

// Reads one of the school's content files; the error of a file that can't be read names it.
nlohmann::ordered_json readContentFile(const std::filesystem::path& file);
