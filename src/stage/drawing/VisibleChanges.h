#pragma once

#include <cstdint>

namespace stage {

// Goes up whenever anything that may be on screen changes its look. A turn in which it stood still draws
// nothing.
inline std::uint64_t visibleChanges = 0;

}  // namespace stage
