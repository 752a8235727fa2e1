#pragma once

#include "common/tools/elements/ArrayElementValue.h"
#include "common/tools/elements/TextElements.h"
#include "common/tools/elements/WordElement.h"

namespace common {

// What a row of a list or a word that can be dragged shows and stands for.
class ListItemObject : public stage::Object {
 public:
  ListItemObject(int id, QuestionElements value) : id(id), value(std::move(value)) {}
  explicit ListItemObject(const ArrayElementValue& choice) : ListItemObject(choice.id, choice.words()) {}
  // The whole answer as one word.
  explicit ListItemObject(const CloseExerciseElement& element)
      : ListItemObject(element.id(), {stage::make<WordElement>(element.value())}) {}

  // Of the choice, or of the answer part.
  int id;
  QuestionElements value;
};

}  // namespace common
