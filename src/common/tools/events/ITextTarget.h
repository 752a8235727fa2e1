#pragma once

#include <string>

namespace common {

// A component that shows a text which others write: FteTextComponent.
class ITextTarget {
 public:
  virtual std::string text() const = 0;
  virtual void setText(const std::string& text) = 0;

 protected:
  ~ITextTarget() = default;
};

}  // namespace common
