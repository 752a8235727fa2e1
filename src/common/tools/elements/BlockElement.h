#pragma once

#include "common/tools/elements/ExerciseElementConstants.h"
#include "common/tools/elements/IQuestionElement.h"

namespace common {

// Elements that belong together. Whoever makes the block fills it.
class BlockElement : public IQuestionElement {
 public:
  std::string_view layout() const override { return ExerciseElementConstants::LAYOUT_BLOCK; }

  QuestionElements& items() { return items_; }
  const QuestionElements& items() const { return items_; }

 private:
  QuestionElements items_;
};

}  // namespace common
