#pragma once

#include "common/tools/elements/ActionElementValue.h"
#include "common/tools/elements/ComponentElement.h"

namespace common {

// Make one kind of change to the words of the body that need it. The answers are ids of action words, the
// smallest first.
class ModifySentenceElement : public ComponentElement {
 public:
  // The action bears the same id and tag.
  explicit ModifySentenceElement(const stage::Ref<ActionElementValue>& action)
      : ComponentElement(action->id(), action->tag(), ExerciseElementConstants::COMP_MODIFYSENTENCE,
                         stage::make<ArrayAnswer>(), stage::make<ArrayAnswer>()),
        action_(action) {}

  ActionElementValue* action() const { return action_; }

  // The text under its switch.
  QuestionElements label;

 private:
  stage::Ref<ActionElementValue> action_;
};

}  // namespace common
