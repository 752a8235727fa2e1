#pragma once

#include "common/records/questions/QuestionObject.h"

namespace common {

// Turns the question server's JSON into questions. Their answer parts and choices come in random order. What
// lacks something that it can't do without is reported and left out.
struct QuestionsParser {
  // Also gives the colours of paint actions, each tag the same one in all questions.
  static std::vector<stage::Ref<QuestionObject>> questions(const stage::Value& json);
  // None for what is no question.
  static stage::Ref<QuestionObject> question(const stage::Value& json);
};

}  // namespace common
