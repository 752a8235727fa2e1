#pragma once

#include <string>

#include "common/tools/elements/BlockElement.h"

namespace common {

// A paragraph of an extract. It has the layout name of a plain block: only its class tells it apart.
class TextBlockElement : public BlockElement {
 public:
  explicit TextBlockElement(std::string_view style = "StyleBody", std::string_view align = "AlignDefault")
      : style_(style), align_(align) {}

  const std::string& style() const { return style_; }
  const std::string& align() const { return align_; }

 private:
  std::string style_;
  std::string align_;
};

}  // namespace common
