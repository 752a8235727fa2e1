#pragma once

namespace common {

// A row of a table of font sizes: the longest text that the size serves.
struct FontSizeObject {
  int length;
  int fontSize;
};

}  // namespace common
