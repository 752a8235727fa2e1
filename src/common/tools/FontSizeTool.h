#pragma once

#include <vector>

#include "common/tools/objects/FontSizeObject.h"

namespace common {

struct FontSizeTool {
  // The size of the first row that is long enough, 20 when none is. The rows must grow; throws when they
  // don't.
  static int chooseFontSize(int strLength, const std::vector<FontSizeObject>& fontSizeObjsAr);
};

}  // namespace common
