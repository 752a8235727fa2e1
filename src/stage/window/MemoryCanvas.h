#pragma once

#include "stage/window/Triangles.h"

namespace stage {

// A part of the window's picture in plain memory, on which triangles are drawn without a graphics card. What
// the system offers in place of a card takes many times as long, for it must be ready for any kind of
// drawing; this knows only pictures and plain colours, copies a picture that is neither scaled nor turned row
// by row, and lets idle drawing threads help.
class MemoryCanvas {
 public:
  // Row by row, with so many pixels from one to the next.
  MemoryCanvas(std::uint32_t* pixels, int rowLength, const SDL_Rect& part)
      : pixels_(pixels), rowLength_(rowLength), part_(part) {}

  // Draws all of it anew, over black.
  void draw(const Triangles& triangles) const;

 private:
  std::uint32_t* pixels_;
  int rowLength_;
  SDL_Rect part_;
};

}  // namespace stage
