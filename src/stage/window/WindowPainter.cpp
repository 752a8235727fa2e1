#include "stage/window/WindowPainter.h"

#include "stage/window/DrawingLooks.h"

namespace stage {

namespace {

std::vector<Point> cornersOf(const Rectangle& box, const Matrix& matrix) {
  return {matrix.apply(Point{box.x, box.y}), matrix.apply(Point{box.right(), box.y}),
          matrix.apply(Point{box.right(), box.bottom()}), matrix.apply(Point{box.x, box.bottom()})};
}

Rectangle common(const Rectangle& a, const Rectangle& b) {
  const double left = std::max(a.x, b.x);
  const double top = std::max(a.y, b.y);
  return {left, top, std::max(0.0, std::min(a.right(), b.right()) - left),
          std::max(0.0, std::min(a.bottom(), b.bottom()) - top)};
}

}  // namespace

void WindowPainter::begin(int width, int height) {
  textures_.tidy();
  triangles_.clear();
  masks_.clear();
  visible_ = {0, 0, double(width), double(height)};
  curtain_ = {};
  ++turn_;
}

bool WindowPainter::finish() {
  return picture_.update(triangles_, static_cast<int>(visible_.width), static_cast<int>(visible_.height));
}

void WindowPainter::bitmap(const PixelBuffer& buffer, const Matrix& matrix, double opacity, bool smooth) {
  const Matrix place = placeForPixels(matrix);
  const Rectangle box{0, 0, double(buffer.width()), double(buffer.height())};
  if (!place.apply(box).overlaps(visible_)) return;
  const double scale = std::max(std::hypot(place.a, place.b), std::hypot(place.c, place.d));
  if (smooth && scale <= 0.5 && std::max(buffer.width(), buffer.height()) > 1) {
    const PixelBuffer& half = Textures::halved(buffer);
    const Matrix larger{box.width / half.width(), 0, 0, box.height / half.height(), 0, 0};
    return bitmap(half, place.after(larger), opacity, true);
  }
  const bool unscaled = place.a == 1 && place.d == 1 && place.upright();
  const auto& tiles = textures_.of(buffer, smooth || unscaled);
  Rectangle seen;
  for (const Textures::Tile& tile : tiles) seen.join(tile.seen);
  seen = common(seen, box);
  if (seen.empty()) return;
  ink_.red = ink_.green = ink_.blue = ink_.alpha = 255 * opacity;
  outline_.set(cornersOf(seen, place));
  for (const Textures::Tile& tile : tiles) paintTile(tile, place, buffer);
}

void WindowPainter::drawing(const Drawing& drawing, const Matrix& matrix, double opacity) {
  if (matrix.flat() || !matrix.apply(drawing.bounds()).overlaps(visible_)) return;
  const DrawingLooks::One& look = DrawingLooks::of(drawing, matrix, turn_);
  bitmap(*look.picture, matrix.after(look.toDrawing), opacity, true);
}

void WindowPainter::graphics(const Graphics& graphics, const Matrix& matrix, double opacity) {
  if (!matrix.apply(graphics.bounds()).overlaps(visible_)) return;
  for (const Graphics::Mark& mark : graphics.marks()) {
    if (mark.opacity <= 0) continue;
    useColour(mark.colour, mark.opacity * opacity);
    const auto& points = mark.outline.points;
    if (mark.thickness <= 0) {
      outline_.set(mark.outline.transformed(matrix).points);
      paintOutline();
    } else if (mark.closed) {
      paintRing(mark.outline.transformed(matrix),
                mark.thickness * std::sqrt(std::abs(matrix.a * matrix.d - matrix.b * matrix.c)));
    } else {
      for (std::size_t i = 0; i + 1 < points.size(); ++i) {
        const double length = std::hypot(points[i + 1].x - points[i].x, points[i + 1].y - points[i].y);
        const Point along{(points[i + 1].x - points[i].x) / length, (points[i + 1].y - points[i].y) / length};
        const Matrix line{along.x, along.y, -along.y, along.x, points[i].x, points[i].y};
        outline_.set(cornersOf({0, -mark.thickness / 2, length, mark.thickness}, matrix.after(line)));
        paintOutline();
      }
    }
  }
}

void WindowPainter::pushMask(const ConvexShape& shape) {
  outline_.set(shape.points);
  masks_.push_back({MaskCutter(outline_), visible_});
  visible_ = common(visible_, shape.bounds());
}

void WindowPainter::popMask() {
  visible_ = masks_.back().visibleBefore;
  masks_.pop_back();
}

void WindowPainter::useColour(std::uint32_t colour, double opacity) {
  const auto part = [&](int shift) { return (colour >> shift & 0xFF) * opacity; };
  ink_.red = part(16);
  ink_.green = part(8);
  ink_.blue = part(0);
  ink_.alpha = 255 * opacity;
  ink_.toPage = {0, 0, 0, 0, TexturePage::WHITE, TexturePage::WHITE};
  ink_.part = {TexturePage::WHITE, TexturePage::WHITE, 0, 0};
  const bool goesOn = !triangles_.pieces.empty() && triangles_.pieces.back().page->hasWhite();
  beginPiece(goesOn ? *triangles_.pieces.back().page : textures_.white());
}

void WindowPainter::beginPiece(const TexturePage& page, std::uint64_t picture, bool opaque) {
  ink_.page = &page;
  triangles_.pieces.push_back(
      {&page, picture, opaque, triangles_.vertices.size(), triangles_.indices.size()});
}

void WindowPainter::paintTile(const Textures::Tile& tile, const Matrix& matrix, const PixelBuffer& buffer) {
  const bool opaque = tile.opaque && ink_.alpha == 255 && outline_.outer.empty() && masks_.empty();
  beginPiece(*tile.page, tile.version, opaque);
  const double left = tile.spot.x + 1 - tile.part.x;
  const double top = tile.spot.y + 1 - tile.part.y;
  const Matrix own = matrix.inverse();
  ink_.toPage = own;
  ink_.toPage.translate(left, top);
  ink_.part = {tile.part.x + left, tile.part.y + top, tile.part.width, tile.part.height};
  borders_.clear();
  if (tile.part.x > 0) borders_.push_back({own.a, own.c, own.tx - tile.part.x});
  if (tile.part.y > 0) borders_.push_back({own.b, own.d, own.ty - tile.part.y});
  if (tile.part.right() < buffer.width()) borders_.push_back({-own.a, -own.c, tile.part.right() - own.tx});
  if (tile.part.bottom() < buffer.height()) borders_.push_back({-own.b, -own.d, tile.part.bottom() - own.ty});
  paintOutline();
  borders_.clear();
  if (opaque) hideBehind(matrix.apply(tile.part));
}

void WindowPainter::hideBehind(const Rectangle& opaque) {
  if (opaque.y > visible_.y || opaque.bottom() < visible_.bottom()) return;
  if (curtain_.empty() || opaque.x > curtain_.right() || opaque.right() < curtain_.x) {
    curtain_ = {};
    curtainPiece_ = triangles_.pieces.size() - 1;
  }
  curtain_.join(opaque);
  if (curtain_.x > visible_.x || curtain_.right() < visible_.right()) return;
  triangles_.dropBelow(curtainPiece_);
  curtain_ = {};
}

void WindowPainter::paintOutline() {
  const auto& [inner, outer, cover] = std::tie(outline_.inner, outline_.outer, outline_.cover);
  const int count = static_cast<int>(inner.size());
  if (count == 0) return;
  if (!masks_.empty() || !borders_.empty()) {
    Patch inside;
    for (const Point& point : inner) inside.push_back({point.x, point.y, cover});
    paintPatch(inside);
    if (!outer.empty()) paintBand(inner, cover, outer, 0);
    return;
  }
  const int first = nextVertex();
  for (const Point& point : inner) addVertex(point.x, point.y, cover);
  for (int i = 2; i < count; ++i)
    triangles_.indices.insert(triangles_.indices.end(), {first, first + i - 1, first + i});
  if (outer.empty()) return;
  const int rim = nextVertex();
  for (const Point& point : outer) addVertex(point.x, point.y, 0);
  for (int i = 0; i < count; ++i) {
    const int next = (i + 1) % count;
    triangles_.indices.insert(triangles_.indices.end(),
                              {first + i, first + next, rim + next, first + i, rim + next, rim + i});
  }
}

void WindowPainter::paintRing(const ConvexShape& shape, double thickness) {
  std::vector<Point> line;
  std::vector<Point> inward;
  tidyClockwise(shape.points, line);
  if (line.empty()) return;
  inwardWays(line, inward);
  const auto at = [&](double distance) {
    std::vector<Point> moved;
    for (std::size_t i = 0; i < line.size(); ++i)
      moved.push_back({line[i].x + distance * inward[i].x, line[i].y + distance * inward[i].y});
    return moved;
  };
  const double full = std::max(0.0, thickness / 2 - 0.5);
  const double end = thickness / 2 + 0.5;
  const double cover = thickness < 1 ? thickness : 1;
  paintBand(at(-full), cover, at(-end), 0);
  if (full > 0) paintBand(at(full), cover, at(-full), cover);
  paintBand(at(end), 0, at(full), cover);
}

void WindowPainter::paintBand(const std::vector<Point>& from, double fromCover, const std::vector<Point>& to,
                              double toCover) {
  for (std::size_t i = 0; i < from.size(); ++i) {
    const std::size_t next = (i + 1) % from.size();
    paintPatch({{from[i].x, from[i].y, fromCover},
                {to[i].x, to[i].y, toCover},
                {to[next].x, to[next].y, toCover},
                {from[next].x, from[next].y, fromCover}});
  }
}

void WindowPainter::paintPatch(const Patch& patch) {
  if (borders_.empty()) {
    paintThrough(masks_.size(), patch);
    return;
  }
  Patch part = patch;
  for (const HalfPlane& border : borders_)
    if (!cut(part, border)) return;
  paintThrough(masks_.size(), part);
}

void WindowPainter::paintThrough(std::size_t masks, const Patch& patch) {
  if (masks > 0) {
    masks_[masks - 1].cutter.apply(patch, [&](const Patch& part) { paintThrough(masks - 1, part); });
    return;
  }
  const int first = nextVertex();
  for (const Corner& corner : patch) addVertex(corner.x, corner.y, corner.cover);
  for (int i = 2; i < static_cast<int>(patch.size()); ++i)
    triangles_.indices.insert(triangles_.indices.end(), {first, first + i - 1, first + i});
}

int WindowPainter::nextVertex() const {
  return static_cast<int>(triangles_.vertices.size() - triangles_.pieces.back().firstVertex);
}

void WindowPainter::addVertex(double x, double y, double cover) {
  const Rectangle& part = ink_.part;
  const Point onPage = ink_.toPage.apply(Point{x, y});
  const auto colour = [cover](double full) { return static_cast<std::uint8_t>(std::lround(full * cover)); };
  triangles_.vertices.push_back(
      {static_cast<float>(x), static_cast<float>(y), colour(ink_.red), colour(ink_.green), colour(ink_.blue),
       colour(ink_.alpha),
       static_cast<float>(std::clamp(onPage.x, part.x, part.right()) / ink_.page->width()),
       static_cast<float>(std::clamp(onPage.y, part.y, part.bottom()) / ink_.page->height())});
}

}  // namespace stage
