#pragma once

#include <string>

#include "stage/values/Json.h"

namespace common {

// One word of a student's own spelling list, with a sentence that uses it.
class CSWordObject : public stage::Object, public stage::JsonWritable {
 public:
  // Its sentence until somebody writes one.
  static constexpr const char* NO_SENTENCE = "Newly created word";

  CSWordObject(std::string word, std::string sentence)
      : word_(std::move(word)), sentence_(std::move(sentence)) {}

  const std::string& word() const { return word_; }
  const std::string& sentence() const { return sentence_; }

  // The word alone.
  stage::Value jsonValue() const override { return word_; }

 private:
  std::string word_;
  std::string sentence_;
};

}  // namespace common
