#include "child/driver/Difference.h"

namespace driver {

namespace {

bool differ(std::uint32_t one, std::uint32_t other, int tolerance) {
  for (const int shift : {0, 8, 16})
    if (std::abs(int(one >> shift & 0xFF) - int(other >> shift & 0xFF)) > tolerance) return true;
  return false;
}

}  // namespace

Difference::Difference(const stage::PixelBuffer& one, const stage::PixelBuffer& other, int tolerance) {
  for (int y = 0; y < one.height(); ++y) {
    for (int x = 0; x < one.width(); ++x) {
      const int index = y * one.width() + x;
      if (!differ(one.pixels()[index], other.pixels()[index], tolerance)) continue;
      ++pixels;
      place.join({double(x), double(y), 1, 1});
    }
  }
}

}  // namespace driver
