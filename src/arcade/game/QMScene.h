#pragma once

#include <memory>
#include <string>
#include <vector>

#include "stage/drawing/Geometry.h"

namespace arcade {

// What a game shows at the moment: layers with their entries, from the back to the front. Layers and entities
// write it, renderers only read it.
struct QMScene {
  // Lengths are design pixels, the rotation is in degrees, clockwise.
  struct Entry {
    std::string id;
    std::string spriteKey;
    // Whether the middle of the picture lies on the place, or the origin of its art.
    bool isCentred = false;
    stage::Point place = {};
    double rotation = 0;
    double scale = 1;
    double alpha = 1;
    int frame = 0;
    // Of the picture; it turns and grows with it.
    stage::Point offset = {};
  };
  struct Layer {
    double xRatio = 1;
    double yRatio = 1;
    std::vector<std::shared_ptr<Entry>> entries = {};
  };

  std::vector<std::shared_ptr<Layer>> layers;
};

}  // namespace arcade
