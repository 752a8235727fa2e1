#pragma once

#include "common/questions/QuestionTaskBase.h"
#include "common/tools/elements/TextElements.h"
#include "common/widgets/text/FteInputTextComponent.h"

namespace common {

// Type the answer into a large field. The longer it gets, the smaller are its letters.
class TaskInputText : public QuestionTaskBase {
 public:
  using QuestionTaskBase::QuestionTaskBase;

  void setupInputText(TextInputElement* element, SpriteRipper* spriteRipper);

 protected:
  void retrieveUserData() override;
  void showCorrectAnswers() override { show(element_->sourceAnswer()); }
  void showUserAnswers() override { show(element_->userAnswer()); }

 private:
  void onChanged(bool isEmpty);
  void fitFontSize();
  void show(const IElementAnswer& answer);

  stage::Ref<TextInputElement> element_;
  stage::Ref<FteInputTextComponent> inputText_;
  // At the last change.
  std::size_t length_ = 0;
};

}  // namespace common
