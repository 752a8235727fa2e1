#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace workshop {

// A colour of the art, as "#F2765B" writes it.
struct Colour {
  double red = 0;
  double green = 0;
  double blue = 0;

  // Nothing for what is no colour, such as "none" or "url(#sky)".
  static std::optional<Colour> read(std::string_view text);
  std::string text() const;

  Colour mixed(const Colour& other, double share) const;
  Colour times(const Colour& other) const;
  bool operator==(const Colour&) const = default;
};

}  // namespace workshop
