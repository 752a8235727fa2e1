#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "stage/drawing/DrawingThreads.h"
#include "stage/drawing/Geometry.h"
#include "stage/events/Object.h"

namespace stage {

// A picture of whole pixels. Many bitmaps may show one buffer. Colours are given as 0xAARRGGBB, not
// premultiplied; inside they are premultiplied, as the painters want them. Drawing objects into it: see
// display/Snapshot.h.
class PixelBuffer : public Object {
 public:
  // Sizes are cut toward zero. Without transparency the alpha of `fill` counts as full.
  PixelBuffer(double width, double height, bool transparent = true, std::uint32_t fill = 0);
  // Another thread draws it; who asks for pixels before that is done waits.
  PixelBuffer(double width, double height, DrawingThreads::Work work);

  int width() const { return width_; }
  int height() const { return height_; }
  bool transparent() const { return transparent_; }
  bool disposed() const { return disposed_; }

  // Frees the pixels at once. Bitmaps that still show the buffer show nothing.
  void dispose();

  // Copies a part of another buffer to a point of this one, blended by its alpha. All corners are cut to
  // whole pixels.
  void copyPixels(const PixelBuffer& from, const Rectangle& part, Point to);
  // Draws another buffer over the whole of this one, scaled by nearest pixel.
  void drawScaled(const PixelBuffer& from);
  // The colour of a pixel, 0 outside.
  std::uint32_t pixel(int x, int y) const;

  // Row by row, premultiplied 0xAARRGGBB. Call changed() after writing.
  std::uint32_t* pixels() { return const_cast<std::uint32_t*>(std::as_const(*this).pixels()); }
  const std::uint32_t* pixels() const {
    if (drawing_) takeDrawing();
    return pixels_.data();
  }
  void changed();
  // Frees the pixels if they can be drawn once more, which is done when somebody asks for them.
  void forgetPixels() const;
  // From here on they stay; for a large picture that is also shown small, which needs them once more.
  void keepPixels() { work_ = nullptr; }
  // Goes up with every change, so that a painter knows when its texture is old.
  std::uint32_t version() const { return version_; }

  // Throws when the file cannot be written.
  void writePng(const std::string& path) const;

  // What the window painter keeps for this buffer; freed with it.
  struct Texture {
    virtual ~Texture() = default;
  };
  mutable std::unique_ptr<Texture> texture;

 private:
  void takeDrawing() const;

  int width_;
  int height_;
  bool transparent_;
  bool disposed_ = false;
  std::uint32_t version_ = 0;
  mutable std::vector<std::uint32_t> pixels_;
  // Until the pixels are asked for.
  mutable std::shared_ptr<DrawingThreads::Task> drawing_;
  // Draws the pixels as long as nobody has written others.
  DrawingThreads::Work work_;
};

}  // namespace stage
