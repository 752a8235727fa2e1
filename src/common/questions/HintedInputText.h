#pragma once

#include "common/widgets/text/FteInputTextWithPromptComponent.h"

namespace common {

// A small input text in the body of a question. What stands in it as a hint moves to a label above it while
// it is typed into.
class HintedInputText : public FteInputTextWithPromptComponent {
 public:
  using FteInputTextWithPromptComponent::FteInputTextWithPromptComponent;

  // An empty one is none.
  void setHint(std::string_view hint, SpriteRipper* spriteRipper);
  // Whether there is a text of the learner's own.
  bool isFilled() const;

  // It takes no more than one.
  void limitToLetter();
  bool isForLetter() const { return isForLetter_; }

  void selected() override;
  void unselected() override;

 private:
  void makeLabel(SpriteRipper* spriteRipper);

  stage::Ref<stage::Container> label_;
  bool isForLetter_ = false;
};

}  // namespace common
