#pragma once

#include "common/questions/elements/WordElement.h"
#include "common/questions/elements/components/TextElements.h"
#include "common/questions/elements/values/ArrayElementValue.h"

namespace common {

// What a row of a list or a word that can be dragged shows and stands for.
class ListItemObject : public stage::Object {
 public:
  explicit ListItemObject(const ArrayElementValue& choice) : id(choice.id), value(choice.words()) {}
  // The whole answer as one word.
  explicit ListItemObject(const CloseExerciseElement& element) : id(element.id()) {
    if (!element.value().empty()) value.push_back(stage::make<WordElement>(element.value()));
  }

  // Of the choice, or of the answer part.
  int id;
  QuestionElements value;
};

}  // namespace common
