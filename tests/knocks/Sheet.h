#pragma once

#include <filesystem>

namespace knocks {

// Shows the levels of a folder side by side, as they are before the first shot.
void drawSheet(const std::string& picture, const std::filesystem::path& levels);

}  // namespace knocks
