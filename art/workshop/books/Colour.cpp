#include "workshop/books/Colour.h"

#include <charconv>
#include <cmath>

namespace workshop {

std::optional<Colour> Colour::read(std::string_view text) {
  if (text.starts_with('#')) text.remove_prefix(1);
  unsigned value = 0;
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value, 16);
  if (text.size() != 6 || error != std::errc{} || end != text.data() + text.size()) return std::nullopt;
  return Colour{double(value >> 16), double(value >> 8 & 255), double(value & 255)};
}

std::string Colour::text() const {
  char text[8];
  snprintf(text, sizeof text, "#%02X%02X%02X", int(std::lround(red)), int(std::lround(green)),
           int(std::lround(blue)));
  return text;
}

Colour Colour::mixed(const Colour& other, double share) const {
  const auto mix = [&](double mine, double others) { return mine + (others - mine) * share; };
  return {mix(red, other.red), mix(green, other.green), mix(blue, other.blue)};
}

Colour Colour::times(const Colour& other) const {
  return {red * other.red / 255, green * other.green / 255, blue * other.blue / 255};
}

}  // namespace workshop
