#pragma once

#include <string>

#include "stage/library/LibraryClass.h"

namespace common {

// A wish to draw a library clip into pictures that are found under a key, in the ripper of another key.
struct RipObject {
  stage::Ref<stage::LibraryClass> asset;
  std::string key;
  std::string ripperKey;
  double scaleX = 1;
  double scaleY = 1;
};

}  // namespace common
