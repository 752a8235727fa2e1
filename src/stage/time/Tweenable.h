#pragma once

#include <string_view>

namespace stage {

// Something whose numbers can be read and written by name, so that a tween can move them.
class Tweenable {
 public:
  virtual double property(std::string_view name) const = 0;
  virtual void setProperty(std::string_view name, double value) = 0;

 protected:
  ~Tweenable() = default;
};

}  // namespace stage
