/*
 * Finds the answer parts of a question by linear search, and matches them to the references in its
 * body by tag.
 */
#include "common/records/questions/QuestionObject.h"

namespace common {

ComponentElement* QuestionObject::getElementById(int id) const {
  for (const auto& element : elements)
    if (element->id() == id) return element;
  return nullptr;
}

ComponentElement* QuestionObject::getElementByTag(std::string_view tag) const {
  for (const auto& element : elements)
    if (element->tag() == tag) return element;
  return nullptr;
}

std::vector<ComponentElement*> QuestionObject::getElementsInOrder() const {
  // References tagged "b", "a" give the parts b, a, whatever order `elements` has. A reference
  // that no part matches is skipped, a part that no reference names is left out, and a tag named
  // twice gives its part twice.
  if (isFullScreen()) return {elements.begin(), elements.end()};
  std::vector<ComponentElement*> found;
  for (const ReferenceElement* reference : getReferences())
    if (ComponentElement* element = getElementByTag(reference->tag())) found.push_back(element);
  return found;
}

std::vector<ReferenceElement*> QuestionObject::getReferences() const {
  std::vector<ReferenceElement*> found;
  for (const auto& element : body)
    if (auto* reference = dynamic_cast<ReferenceElement*>(element.get())) found.push_back(reference);
  return found;
}

bool QuestionObject::isMarked() const {
  return state() == ExerciseElementConstants::STATE_CORRECT ||
         state() == ExerciseElementConstants::STATE_WRONG;
}

}  // namespace common
