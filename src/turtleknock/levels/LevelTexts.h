#pragma once

#include <string_view>
#include <vector>

namespace turtleknock {

// The texts of all levels, world by world. The build writes this function from the files of the levels.
std::vector<std::vector<std::string_view>> levelTexts();

}  // namespace turtleknock
