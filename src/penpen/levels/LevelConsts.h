#pragma once

#include <array>
#include <span>

#include "common/tools/objects/PobObject.h"

namespace penpen {

// What stands in a level, in the order in which it comes on stage; the end portal is last.
using Level = std::span<const common::PobObject>;

struct LevelConsts {
  // In play order.
  static const std::array<Level, 16> LEVELS_AR;
};

}  // namespace penpen
