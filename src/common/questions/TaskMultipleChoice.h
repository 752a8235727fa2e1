#pragma once

#include "common/questions/QuestionTaskBase.h"
#include "common/tools/elements/ChoiceElements.h"
#include "common/widgets/buttons/RadioGroupComponent.h"

namespace common {

// Choose one of the values, which stand below each other.
class TaskMultipleChoice : public QuestionTaskBase {
 public:
  using QuestionTaskBase::QuestionTaskBase;

  void setupMultipleChoice(MultipleChoiceElement* element, SpriteRipper* spriteRipper) {
    setup(element, spriteRipper, QMAlignment::VERTICAL);
  }

  // The lines between the values, for a popup of another width.
  void removeBgLines() { group_->removeBgLines(); }
  void remakeBgLines(double unscaledWidth) { group_->remakeBgLines(unscaledWidth); }

 protected:
  void setup(MultipleChoiceElement* element, SpriteRipper* spriteRipper, std::string_view alignment);

  void retrieveUserData() override;
  void showCorrectAnswers() override { group_->showCorrectAnswers(); }
  void showUserAnswers() override { group_->showUserAnswers(); }

 private:
  void onSelected(const stage::Event& event);

  stage::Ref<MultipleChoiceElement> element_;
  stage::Ref<RadioGroupComponent> group_ = stage::make<RadioGroupComponent>();
};

// The same with the values in a row.
class TaskOrdering : public TaskMultipleChoice {
 public:
  using TaskMultipleChoice::TaskMultipleChoice;

  void setupOrdering(OrderingElement* element, SpriteRipper* spriteRipper) {
    setup(element, spriteRipper, QMAlignment::HORIZONTAL);
  }
};

}  // namespace common
