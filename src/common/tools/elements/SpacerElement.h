#pragma once

#include "common/tools/elements/ExerciseElementConstants.h"
#include "common/tools/elements/IQuestionElement.h"

namespace common {

// Room between the parts of a question body.
class SpacerElement : public IQuestionElement {
 public:
  std::string_view layout() const override { return ExerciseElementConstants::LAYOUT_SPACER; }
};

}  // namespace common
