#pragma once

#include "common/tools/elements/ExerciseElementConstants.h"
#include "common/tools/elements/IQuestionElement.h"

namespace common {

// The next word begins a new line.
class LineBreakElement : public IQuestionElement {
 public:
  std::string_view layout() const override { return ExerciseElementConstants::LAYOUT_LINEBREAK; }
};

}  // namespace common
