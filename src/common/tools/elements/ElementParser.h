#pragma once

#include "common/tools/elements/IQuestionElement.h"
#include "stage/values/Value.h"

namespace common {

// Turns the rich texts of question data into elements. What it can't use it reports and leaves out.
struct ElementParser {
  static QuestionElements elements(const stage::Value& json);
  // None for what it can't use.
  static stage::Ref<IQuestionElement> element(const stage::Value& json);
  // Those of the first text of a list, as bodies, instructions and labels have it.
  static QuestionElements firstText(const stage::Value& containers);
};

}  // namespace common
