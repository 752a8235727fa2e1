#pragma once

#include <string>

#include "common/tools/elements/IQuestionElement.h"

namespace common {

// An answer that was chosen in a popup. The body of the question writes it where it names the answer part.
class TaskUserResponseObject : public stage::Object {
 public:
  TaskUserResponseObject(std::string_view elementTag, QuestionElements value, QuestionElements correctValue,
                         bool isCorrect)
      : elementTag(elementTag),
        value(std::move(value)),
        correctValue(std::move(correctValue)),
        isCorrect(isCorrect) {}

  // Whoever shows the popup sets it.
  std::string elementTag;
  // The texts of what was chosen and of what is right.
  QuestionElements value;
  QuestionElements correctValue;
  bool isCorrect;
};

using TaskUserResponses = std::vector<stage::Ref<TaskUserResponseObject>>;

}  // namespace common
