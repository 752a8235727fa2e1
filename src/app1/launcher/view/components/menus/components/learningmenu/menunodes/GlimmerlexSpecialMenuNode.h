#pragma once

#include <string>

#include "stage/events/Object.h"

namespace launcher {

// The tag of a year level's island that leads to the maker's app of sight words.
class GlimmerlexSpecialMenuNode : public stage::Object {
 public:
  explicit GlimmerlexSpecialMenuNode(std::string yearTitle) : yearTitle(std::move(yearTitle)) {}

  const std::string yearTitle;
};

}  // namespace launcher
