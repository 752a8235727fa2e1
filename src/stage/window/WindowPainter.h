#pragma once

#include <vector>

#include "stage/drawing/Painter.h"
#include "stage/window/LastPicture.h"
#include "stage/window/MaskCutter.h"
#include "stage/window/Textures.h"

namespace stage {

// Paints what the window shows. It collects triangles while the tree is walked, and hands those to the
// graphics card that have changed, with all that they touch; masks cut them exactly, at any angle.
class WindowPainter : public Painter {
 public:
  // Without a graphics card it draws in memory, and the renderer only shows that.
  WindowPainter(SDL_Renderer* renderer, bool hasCard)
      : textures_(hasCard ? renderer : nullptr), picture_(renderer, hasCard) {}

  // All painting stands between these two. The second tells whether the picture has become another one.
  void begin(int width, int height);
  bool finish();
  LastPicture& picture() { return picture_; }

  void bitmap(const PixelBuffer& buffer, const Matrix& matrix, double opacity, bool smooth) override;
  void drawing(const Drawing& drawing, const Matrix& matrix, double opacity) override;
  void graphics(const Graphics& graphics, const Matrix& matrix, double opacity) override;
  void pushMask(const ConvexShape& shape) override;
  void popMask() override;

 private:
  // What the next triangles are filled with: a part of a page or, when that is one white point, a plain
  // colour.
  struct Ink {
    const TexturePage* page;
    // From the window's pixels to the page's, held to the part.
    Matrix toPage;
    Rectangle part;
    // 0 to 255, multiplied with the opacity.
    double red, green, blue, alpha;
  };
  struct Mask {
    MaskCutter cutter;
    Rectangle visibleBefore;
  };

  void useColour(std::uint32_t colour, double opacity);
  void beginPiece(const TexturePage& page, std::uint64_t picture = 0, bool opaque = false);
  void paintTile(const Textures::Tile& tile, const Matrix& matrix, const PixelBuffer& buffer);
  // Forgets what nobody can see any more when all is covered, by one picture or by some side by side.
  void hideBehind(const Rectangle& opaque);
  // These fill with the present ink.
  void paintOutline();
  void paintRing(const ConvexShape& shape, double thickness);
  void paintBand(const std::vector<Point>& from, double fromCover, const std::vector<Point>& to,
                 double toCover);
  void paintPatch(const Patch& patch);
  void paintThrough(std::size_t masks, const Patch& patch);
  int nextVertex() const;
  void addVertex(double x, double y, double cover);

  Textures textures_;
  Triangles triangles_;
  LastPicture picture_;
  std::vector<Mask> masks_;
  Rectangle visible_;
  // Covered from top to bottom since that piece.
  Rectangle curtain_;
  std::size_t curtainPiece_ = 0;
  std::uint64_t turn_ = 0;
  Ink ink_{};
  // Where the present tile meets others of its picture.
  std::vector<HalfPlane> borders_;
  SmoothOutline outline_;
};

}  // namespace stage
