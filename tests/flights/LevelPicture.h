#pragma once

#include <string>
#include <vector>

#include "penpen/levels/LevelConsts.h"

namespace levels {

// Writes a level as one long picture, in rows below each other, with lines for flights: their
// heights in every frame.
void writeLevelPicture(penpen::Level level, const std::vector<std::vector<double>>& flights,
                       const std::string& path);

}  // namespace levels
