#pragma once

#include <optional>

#include "common/tools/elements/ComponentElement.h"
#include "common/tools/elements/ReferenceElement.h"

namespace common {

// One question of an exercise: its texts and what the learner must do. QuestionsParser makes it.
class QuestionObject : public stage::Object {
 public:
  QuestionObject(std::uint32_t id, std::string_view strategy) : strategy(strategy), id_(id) {}

  std::uint32_t id() const { return id_; }

  // A hint above the question; mostly empty.
  std::string strategy;
  QuestionElements instruction;
  QuestionElements body;
  // In the order in which they are shown.
  std::vector<stage::Ref<ComponentElement>> elements;
  // Stands in the report in place of what the elements say.
  std::optional<std::string> overrideReport;

  template <class Element>
  std::vector<stage::Ref<Element>> elementsOf() const {
    std::vector<stage::Ref<Element>> found;
    for (const auto& element : elements)
      if (auto* wanted = dynamic_cast<Element*>(element.get())) found.push_back(wanted);
    return found;
  }
  // These give the first one, or none.
  ComponentElement* getElementById(int id) const;
  ComponentElement* getElementByTag(std::string_view tag) const;
  // As the body names them; as they are shown when the body names none.
  std::vector<ComponentElement*> getElementsInOrder() const;
  std::vector<ReferenceElement*> getReferences() const;
  // Whether the body leaves the answering to a part of its own.
  bool isFullScreen() const { return getReferences().empty(); }

  const std::string& state() const { return state_.get(); }
  void setState(std::string_view state) { state_.set(state); }
  bool isMarked() const;

 private:
  std::uint32_t id_;
  ElementState state_{"question"};
};

}  // namespace common
