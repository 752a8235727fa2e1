#pragma once

#include "common/questions/elements/ExerciseElementConstants.h"
#include "common/questions/elements/IQuestionElement.h"

namespace common {

// The next word begins a new line.
class LineBreakElement : public IQuestionElement {
 public:
  std::string_view layout() const override { return ExerciseElementConstants::LAYOUT_LINEBREAK; }
};

}  // namespace common
