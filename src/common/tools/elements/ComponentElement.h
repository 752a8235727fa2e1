#pragma once

#include "common/tools/elements/ElementAnswers.h"
#include "common/tools/elements/ElementState.h"
#include "common/tools/elements/IQuestionElement.h"

namespace common {

// One thing that the learner must do in a question: choose, drop, type. Its question owns it, its widget
// writes the learner's answer into it.
class ComponentElement : public IQuestionElement {
 public:
  int id() const { return id_; }
  // The kind of answer part; one of ExerciseElementConstants::COMP_….
  std::string_view layout() const override { return layout_; }
  // By which the body's references name it.
  const std::string& tag() const { return tag_; }

  const std::string& state() const { return state_.get(); }
  void setState(std::string_view state) { state_.set(state); }

  IElementAnswer& userAnswer() const { return *userAnswer_; }
  // The right one.
  IElementAnswer& sourceAnswer() const { return *sourceAnswer_; }

  // What the data adds, if it does: for typed answers the text that an input starts with.
  stage::Value meta;

 protected:
  ComponentElement(int id, std::string_view tag, std::string_view layout,
                   stage::Ref<IElementAnswer> userAnswer, stage::Ref<IElementAnswer> sourceAnswer)
      : id_(id),
        tag_(tag),
        layout_(layout),
        userAnswer_(std::move(userAnswer)),
        sourceAnswer_(std::move(sourceAnswer)) {}

 private:
  int id_;
  std::string tag_;
  std::string layout_;
  ElementState state_{"component element"};
  stage::Ref<IElementAnswer> userAnswer_;
  stage::Ref<IElementAnswer> sourceAnswer_;
};

}  // namespace common
