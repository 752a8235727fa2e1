#include "common/tools/FontSizeTool.h"

#include <stdexcept>

#include "common/tools/QMLogger.h"

namespace common {

int FontSizeTool::chooseFontSize(int strLength, const std::vector<FontSizeObject>& fontSizeObjsAr) {
  constexpr const char* DISORDER = "Font sizes are not in order or a duplicate has occurred.";
  constexpr int DEFAULT_SIZE = 20;
  int longest = 0;
  for (const FontSizeObject& row : fontSizeObjsAr) {
    if (row.length <= longest) {
      QMLogger::error(QMError(DISORDER));
      throw std::logic_error(DISORDER);
    }
    longest = row.length;
  }
  for (const FontSizeObject& row : fontSizeObjsAr)
    if (row.length >= strLength) return row.fontSize;
  return DEFAULT_SIZE;
}

}  // namespace common
