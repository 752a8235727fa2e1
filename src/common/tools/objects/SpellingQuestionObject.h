#pragma once

#include <string>
#include <vector>

namespace common {

// One question of a spelling exercise.
struct SpellingQuestionObject {
  std::string word;
  std::string sentence;
  // The words of the sentence in their normal form, in order.
  std::vector<std::string> sentenceArray;
};

}  // namespace common
