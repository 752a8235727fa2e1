#include "stage/window/MemoryCanvas.h"

#include <algorithm>
#include <cmath>

namespace stage {

namespace {

using Vertex = Triangles::Vertex;

// Numbers of the inner loops count in parts of this.
constexpr int ONE = 1 << 16;

// ---- Premultiplied colours, 0xAARRGGBB. Spread out, their four parts are reckoned at once; weights that
// belong together make 256.

constexpr std::uint64_t PARTS = 0x00FF00FF00FF00FF;
constexpr std::uint64_t HALVES = 0x0080008000800080;

std::uint64_t spread(std::uint32_t colour) {
  return std::uint64_t(colour & 0xFF00FF00) << 24 | (colour & 0x00FF00FF);
}

std::uint32_t joined(std::uint64_t weighed) {
  const std::uint64_t parts = (weighed + HALVES) >> 8 & PARTS;
  return static_cast<std::uint32_t>(parts | parts >> 24);
}

// From 0 to 255 to 0 to 256.
std::uint32_t weightOf(std::uint32_t alpha) { return alpha + (alpha >> 7); }

void blend(std::uint32_t colour, std::uint32_t& below) {
  const std::uint32_t alpha = colour >> 24;
  if (alpha == 255)
    below = colour;
  else if (colour != 0)
    below = colour + joined(spread(below) * (256 - weightOf(alpha)));
}

// ---- What a triangle is filled with at one point

struct Look {
  // On the page, in pixels.
  double u, v;
  double red, green, blue, alpha;

  static constexpr double Look::*ALL[] = {&Look::u,     &Look::v,    &Look::red,
                                          &Look::green, &Look::blue, &Look::alpha};

  std::uint32_t colour() const {
    const auto whole = [](double part) { return static_cast<std::uint32_t>(std::lround(part)); };
    return whole(alpha) << 24 | whole(red) << 16 | whole(green) << 8 | whole(blue);
  }
};

// The look at any point, from those at the three corners.
class Slope {
 public:
  Slope(const std::array<Vertex, 3>& corners, const TexturePage& page) : corners_(corners) {
    for (int i = 0; i < 3; ++i) {
      const Vertex& each = corners[i];
      looks_[i] = {double(each.u) * page.width(),
                   double(each.v) * page.height(),
                   double(each.red),
                   double(each.green),
                   double(each.blue),
                   double(each.alpha)};
    }
  }

  // What is no number has no area either.
  bool hasArea() const { return std::abs(across(corners_[1].x, corners_[1].y, 2)) > 0; }

  Look at(double x, double y) const {
    const double whole = across(corners_[1].x, corners_[1].y, 2);
    const double second = across(x, y, 2) / whole;
    const double third = -across(x, y, 1) / whole;
    Look look;
    for (const auto part : Look::ALL) {
      const double a = looks_[0].*part, b = looks_[1].*part, c = looks_[2].*part;
      // Rounding must not lead out of the picture.
      look.*part =
          std::clamp(a + (b - a) * second + (c - a) * third, std::min({a, b, c}), std::max({a, b, c}));
    }
    return look;
  }

 private:
  // Twice the area between the first corner, the point and that corner.
  double across(double x, double y, int corner) const {
    const Vertex& first = corners_[0];
    return (x - first.x) * (corners_[corner].y - first.y) - (corners_[corner].x - first.x) * (y - first.y);
  }

  const std::array<Vertex, 3>& corners_;
  Look looks_[3];
};

// ---- Rows of pixels

void paintColour(std::uint32_t* row, int count, const Look& first, const Look& last) {
  const std::uint32_t from = first.colour();
  const std::uint32_t to = last.colour();
  for (int i = 0; i < count; ++i) {
    const std::uint32_t weight = i * 256 / count;
    blend(from == to ? from : joined(spread(from) * (256 - weight) + spread(to) * weight), row[i]);
  }
}

// Between the four pixels around the place, whose first one it names.
std::uint32_t smoothPixel(const std::uint32_t* pixel, int width, std::uint32_t right, std::uint32_t down) {
  const std::uint32_t* below = pixel + width;
  if ((pixel[0] | pixel[1] | below[0] | below[1]) == 0) return 0;
  const std::uint32_t both = right * down >> 8;
  return joined(spread(pixel[0]) * (256 - right - down + both) + spread(pixel[1]) * (right - both) +
                spread(below[0]) * (down - both) + spread(below[1]) * both);
}

void paintPicture(std::uint32_t* row, int count, const Look& first, const Look& last, const TexturePage& page,
                  bool opaque) {
  // A smoothed pixel stands for its middle. The rest brings what is nearly whole to it.
  const double shift = (page.smooth() ? -0.5 : 0) + 1.0 / 512;
  const auto step = [count](double from, double to) {
    return count > 1 ? static_cast<int>(std::lround((to - from) / (count - 1) * ONE)) : 0;
  };
  int u = static_cast<int>((first.u + shift) * ONE);
  int v = static_cast<int>((first.v + shift) * ONE);
  const int stepU = step(first.u, last.u);
  const int stepV = step(first.v, last.v);
  const auto part = [](int place) { return static_cast<std::uint32_t>(place >> 8 & 0xFF); };
  const auto pixelAt = [&page](int u, int v) {
    return page.pixels() + static_cast<std::ptrdiff_t>(v >> 16) * page.width() + (u >> 16);
  };

  const bool paler = first.alpha < 255 || last.alpha < 255;
  const bool asItIs =
      (stepU == ONE || count == 1) && stepV == 0 && (!page.smooth() || part(u) + part(v) == 0);
  if (asItIs && !paler) {
    const std::uint32_t* from = pixelAt(u, v);
    if (opaque)
      std::copy_n(from, count, row);
    else
      for (int i = 0; i < count; ++i) blend(from[i], row[i]);
    return;
  }
  int cover = static_cast<int>(first.alpha * ONE);
  const int stepCover = step(first.alpha, last.alpha);
  for (int i = 0; i < count; ++i, u += stepU, v += stepV, cover += stepCover) {
    const std::uint32_t* pixel = pixelAt(u, v);
    std::uint32_t colour = page.smooth() ? smoothPixel(pixel, page.width(), part(u), part(v)) : *pixel;
    if (paler) colour = joined(spread(colour) * weightOf(cover >> 16));
    blend(colour, row[i]);
  }
}

// Where the line from the upper to the lower point crosses that height. Neighbours that share a line get the
// very same place, so that no pixel between them is left out or painted twice.
double crossing(const Vertex& upper, const Vertex& lower, double height) {
  return upper.x + (height - upper.y) * (double(lower.x) - upper.x) / (double(lower.y) - upper.y);
}

// The first pixel whose middle does not lie before the place.
int pixelFrom(double place) {
  constexpr double FAR = 1e9;
  return static_cast<int>(std::ceil(std::clamp(place, -FAR, FAR) - 0.5));
}

}  // namespace

void MemoryCanvas::draw(const Triangles& triangles, const SDL_Rect& part) {
  for (int y = part.y; y < part.y + part.h; ++y)
    std::fill_n(pixels_.begin() + std::ptrdiff_t(y) * width_ + part.x, part.w, 0xFF000000);
  triangles.forEachIn(part, [&](const Triangles::Piece& piece, auto corners, auto order) {
    for (std::size_t i = 0; i + 2 < order.size(); i += 3)
      fill({corners[order[i]], corners[order[i + 1]], corners[order[i + 2]]}, piece, part);
  });
}

void MemoryCanvas::fill(std::array<Vertex, 3> corners, const Triangles::Piece& piece, const SDL_Rect& part) {
  std::ranges::sort(corners, {}, &Vertex::y);
  const auto& [top, middle, bottom] = corners;
  const Slope slope(corners, *piece.page);
  if (!slope.hasArea()) return;
  const int end = std::min(pixelFrom(bottom.y), part.y + part.h);
  for (int y = std::max(pixelFrom(top.y), part.y); y < end; ++y) {
    const double height = y + 0.5;
    const double one = crossing(top, bottom, height);
    const double other = height < middle.y ? crossing(top, middle, height) : crossing(middle, bottom, height);
    const int from = std::max(pixelFrom(std::min(one, other)), part.x);
    const int to = std::min(pixelFrom(std::max(one, other)), part.x + part.w);
    if (from >= to) continue;
    std::uint32_t* row = pixels_.data() + std::size_t(y) * width_ + from;
    const Look first = slope.at(from + 0.5, height);
    const Look last = slope.at(to - 0.5, height);
    if (piece.picture == 0)
      paintColour(row, to - from, first, last);
    else
      paintPicture(row, to - from, first, last, *piece.page, piece.opaque);
  }
}

}  // namespace stage
