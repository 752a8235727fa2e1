#pragma once

#include <filesystem>
#include <string>
#include <vector>

#include "workshop/Facts.h"

namespace workshop {

// Measures a made sound: length, common loudness, peak, soft start and end.
std::vector<std::string> faultsOfSound(const Fact& fact, const std::filesystem::path& recipe,
                                       const std::filesystem::path& sound);

}  // namespace workshop
