#pragma once

#include "common/tools/ArrayTool.h"

namespace common {

using VectorTool = ArrayTool;

}  // namespace common
