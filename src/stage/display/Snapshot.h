#pragma once

#include "stage/display/DisplayObject.h"

namespace stage {

// Draws an object with all below it into a buffer, at once and over what is there. Its own place, scale and
// opacity do not count, those of its children do. It need not be on the stage.
void drawInto(PixelBuffer& buffer, const DisplayObject& object, const Matrix& matrix = {});

}  // namespace stage
