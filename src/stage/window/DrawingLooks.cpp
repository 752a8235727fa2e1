#include "stage/window/DrawingLooks.h"

#include "stage/drawing/BufferPainter.h"

namespace stage {

namespace {

constexpr double LARGEST_SIDE = 4096;

// Letters reach a little out of their box.
double marginOf(const Rectangle& box) { return 1 + std::min(12.0, box.height / 8); }

DrawingLooks::One draw(const Drawing& drawing, double scaleX, double scaleY) {
  const Rectangle own = drawing.bounds();
  const double limitX = std::min(scaleX, LARGEST_SIDE / std::max(own.width, 1.0));
  const double limitY = std::min(scaleY, LARGEST_SIDE / std::max(own.height, 1.0));
  const Rectangle box = Matrix{limitX, 0, 0, limitY, 0, 0}.apply(own);
  const double margin = marginOf(box);
  const double left = std::floor(box.x - margin);
  const double top = std::floor(box.y - margin);
  const auto picture =
      make<PixelBuffer>(std::ceil(box.right() + margin) - left, std::ceil(box.bottom() + margin) - top);
  BufferPainter(*picture).drawing(drawing, {limitX, 0, 0, limitY, -left, -top}, 1);
  return {scaleX, scaleY, picture, {1 / limitX, 0, 0, 1 / limitY, left / limitX, top / limitY}, 0};
}

}  // namespace

const DrawingLooks::One& DrawingLooks::of(const Drawing& drawing, const Matrix& matrix, std::uint64_t turn) {
  if (!drawing.look) drawing.look = std::make_unique<DrawingLooks>();
  auto& looks = static_cast<DrawingLooks&>(*drawing.look).looks_;
  const double scaleX = std::hypot(matrix.a, matrix.b);
  const double scaleY = std::hypot(matrix.c, matrix.d);
  const auto same = [](double a, double b) { return std::abs(a - b) <= 1e-6 * a; };
  auto found = std::find_if(looks.begin(), looks.end(), [&](const One& one) {
    return same(one.scaleX, scaleX) && same(one.scaleY, scaleY);
  });
  if (found == looks.end()) {
    std::erase_if(looks, [turn](const One& one) { return one.shown + 1 < turn; });
    found = looks.insert(looks.end(), draw(drawing, scaleX, scaleY));
  }
  found->shown = turn;
  return *found;
}

}  // namespace stage
