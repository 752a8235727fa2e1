#pragma once

#include "stage/display/Bitmap.h"
#include "stage/library/LibraryClass.h"

namespace common {

// Turns art drawn for a canvas into one bitmap of the stage's size.
struct BackgroundScaleTool {
  // The picture, scaled by the app-wide scale amount and cut to its middle. None without a class. Devices
  // with little memory keep a quarter of the pixels.
  static stage::Ref<stage::Bitmap> createBackground(stage::LibraryClass* bgAsset, int stageWidth,
                                                    int stageHeight, int sourceWidth, int sourceHeight,
                                                    bool isIpad1 = false);
};

}  // namespace common
