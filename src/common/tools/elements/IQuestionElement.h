#pragma once

#include <string_view>
#include <vector>

#include "stage/events/Ref.h"

namespace common {

// One piece of a rich text: a word, a break, an answer part. It holds data only. The list that it stands in
// owns it, and whoever takes such a list may change its elements.
class IQuestionElement : public stage::Object {
 public:
  // The name of its kind, as in the "layout" of question data (see ExerciseElementConstants).
  virtual std::string_view layout() const = 0;
};

using QuestionElements = std::vector<stage::Ref<IQuestionElement>>;

}  // namespace common
