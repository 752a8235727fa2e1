#pragma once

#include "common/tools/elements/ComponentElement.h"

namespace common {

// What answer parts with one expected text have in common.
class IStringElement {
 public:
  const std::string& value() const { return value_; }
  void setValue(std::string_view value) { value_ = value; }

 private:
  std::string value_;
};

// Type the answer.
class TextInputElement : public ComponentElement, public IStringElement {
 public:
  TextInputElement(int id, std::string_view tag)
      : ComponentElement(id, tag, ExerciseElementConstants::COMP_MATCHTEXT, stage::make<SentenceAnswer>(),
                         stage::make<SentenceAnswer>()) {}
  // Another kind, in which every character counts.
  TextInputElement(int id, std::string_view tag, std::string_view layout)
      : ComponentElement(id, tag, layout, stage::make<StringAnswer>(), stage::make<StringAnswer>()) {}
};

// Type a word from its scrambled letters.
class MixedLettersElement : public TextInputElement {
 public:
  MixedLettersElement(int id, std::string_view tag)
      : TextInputElement(id, tag, ExerciseElementConstants::COMP_MIXEDLETTERS) {}
};

// Type a letter that is missing in the body.
class MissingLetterElement : public TextInputElement {
 public:
  MissingLetterElement(int id, std::string_view tag)
      : TextInputElement(id, tag, ExerciseElementConstants::COMP_MISSINGLETTERS) {}
};

// Type a form of a word inside the body.
class WordFormElement : public TextInputElement {
 public:
  WordFormElement(int id, std::string_view tag)
      : TextInputElement(id, tag, ExerciseElementConstants::COMP_WORDFORM) {}
};

// Drag a word into its gap in the body.
class CloseExerciseElement : public ComponentElement, public IStringElement {
 public:
  CloseExerciseElement(int id, std::string_view tag)
      : ComponentElement(id, tag, ExerciseElementConstants::COMP_CLOSEEXERCISE, stage::make<StringAnswer>(),
                         stage::make<StringAnswer>()) {}
};

}  // namespace common
