#pragma once

#include "common/tools/elements/ComponentElement.h"
#include "common/tools/elements/IValueArrayElement.h"

namespace common {

// Choose one of the values.
class MultipleChoiceElement : public ComponentElement, public IValueArrayElement {
 public:
  MultipleChoiceElement(int id, std::string_view tag,
                        std::string_view layout = ExerciseElementConstants::COMP_MULTICHOICE)
      : ComponentElement(id, tag, layout, stage::make<IdAnswer>(), stage::make<IdAnswer>()) {}
};

// The same, in a row.
class OrderingElement : public MultipleChoiceElement {
 public:
  OrderingElement(int id, std::string_view tag)
      : MultipleChoiceElement(id, tag, ExerciseElementConstants::COMP_ORDERING) {}
};

// The same, on the cards of a book.
class FlipBookElement : public MultipleChoiceElement {
 public:
  FlipBookElement(int id, std::string_view tag)
      : MultipleChoiceElement(id, tag, ExerciseElementConstants::COMP_FLIPBOOK) {}
};

// The same, in a list that drops down inside the body.
class DropDownElement : public MultipleChoiceElement {
 public:
  DropDownElement(int id, std::string_view tag)
      : MultipleChoiceElement(id, tag, ExerciseElementConstants::COMP_DROPDOWN) {}
};

// Bring the values into their order.
class OrderedListElement : public ComponentElement, public IValueArrayElement {
 public:
  // The order is one of value ids.
  OrderedListElement(int id, std::string_view tag, std::vector<int> correctOrder)
      : ComponentElement(id, tag, ExerciseElementConstants::COMP_ORDEREDLIST, stage::make<ArrayAnswer>(),
                         stage::make<ArrayAnswer>()),
        correctOrder_(std::move(correctOrder)) {}

  const std::vector<int>& correctOrder() const { return correctOrder_; }

 private:
  std::vector<int> correctOrder_;
};

}  // namespace common
