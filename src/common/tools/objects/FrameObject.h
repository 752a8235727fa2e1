#pragma once

#include <string>

namespace common {

// One picture of a sprite: its name, its place in the ripper's cache, and where its left top corner lies
// relative to the clip's origin.
struct FrameObject {
  std::string frameName;
  int frameIndex;
  double xOffset;
  double yOffset;

  FrameObject clone(double scale = 1) const {
    return {frameName, frameIndex, xOffset * scale, yOffset * scale};
  }
};

}  // namespace common
