#pragma once

#include "common/tools/elements/BlockElement.h"

namespace common {

// One choice of an answer part.
struct ArrayElementValue {
  int id;
  // Whether it is right.
  bool isAnswer = false;
  // A block with the rich text that shows it.
  QuestionElements value = {};

  // What that block holds; nothing when there is none.
  const QuestionElements& words() const {
    static const QuestionElements none;
    const auto* block = value.empty() ? nullptr : dynamic_cast<const BlockElement*>(value.front().get());
    return block ? block->items() : none;
  }
};

}  // namespace common
