#pragma once

#include <array>

#include "stage/window/Triangles.h"

namespace stage {

// A picture in plain memory on which triangles are drawn without a graphics card. What the system offers in
// place of a card takes some ten times as long, for it must be ready for any kind of drawing; this knows only
// pictures and plain colours, and copies a picture that is neither scaled nor turned row by row.
class MemoryCanvas {
 public:
  MemoryCanvas(int width, int height) : width_(width), pixels_(std::size_t(width) * height) {}

  // Draws a part anew, over black.
  void draw(const Triangles& triangles, const SDL_Rect& part);
  // The pixels from there on, and the bytes from one row to the next.
  const std::uint32_t* at(int x, int y) const { return pixels_.data() + std::size_t(y) * width_ + x; }
  int rowBytes() const { return width_ * 4; }

 private:
  void fill(std::array<Triangles::Vertex, 3> corners, const Triangles::Piece& piece, const SDL_Rect& part);

  int width_;
  std::vector<std::uint32_t> pixels_;
};

}  // namespace stage
