#pragma once

#include "common/questions/HintedInputText.h"
#include "common/questions/QuestionTaskBase.h"
#include "common/tools/elements/TextElements.h"
#include "common/widgets/text/InlineTextBuilder.h"

namespace common {

// Type a form of a word into each gap of the body. One widget for all gaps of a question; the body places the
// fields.
class TaskWordForm : public QuestionTaskBase {
 public:
  using QuestionTaskBase::QuestionTaskBase;

  void setupWordForm(const std::vector<stage::Ref<WordFormElement>>& elements, SpriteRipper* spriteRipper);
  const InlineParts& inputTextComponents() const { return parts_; }

  void clearComponentData() override;

 protected:
  struct FieldOptions {
    const char* background;
    const char* selectedBackground;
    int letterSpacing;
    // The screen moves to keep longer ones above the on-screen keyboard.
    bool areForLetters;
  };
  void makeFields(SpriteRipper* spriteRipper, const FieldOptions& options);

  void retrieveUserData() override;
  void showCorrectAnswers() override;
  void showUserAnswers() override;

  std::vector<stage::Ref<TextInputElement>> elements_;

 private:
  // Room for the longest answer or hint, in design units.
  int calcLongestWord(int letterSpacing) const;
  void onChanged();

  stage::Ref<SpriteRipper> spriteRipper_;
  std::vector<stage::Ref<HintedInputText>> fields_;
  InlineParts parts_;
};

// The same with a single letter for each gap.
class TaskMissingLetters : public TaskWordForm {
 public:
  using TaskWordForm::TaskWordForm;

  void setupMissingLetters(const std::vector<stage::Ref<MissingLetterElement>>& elements,
                           SpriteRipper* spriteRipper);
};

}  // namespace common
