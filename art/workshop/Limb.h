#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace workshop {

struct Spot {
  double x = 0, y = 0;
};

// The line along which an arm or a leg lies in one pose. What is drawn hanging straight down from (0, 0) to
// (0, LENGTH) is bent along it.
class Limb {
 public:
  static constexpr double LENGTH = 100;

  // A path as in an SVG document.
  explicit Limb(std::string_view line);

  std::string bend(std::string_view path) const;
  Spot bend(Spot drawn) const;

 private:
  Spot directionAt(size_t step) const;

  std::vector<Spot> steps_;
  // What is drawn on the right stays on the side away from the light.
  bool flipped_ = false;
};

}  // namespace workshop
