#pragma once

#include "common/widgets/text/FteInputTextWithPromptComponent.h"

namespace customspelling {

// The module's field for one line of text.
class CSInputComponent : public common::FteInputTextWithPromptComponent {
 public:
  struct Form {
    // Title of its pictures, and the classes of the two: not selected and selected
    std::string title;
    const char* defaultClass;
    const char* focusClass;
    // From the text to the corner of the pictures, in design units
    stage::Point backingOffset;
  };

  CSInputComponent();

  void setupInputComponent(common::SpriteRipper* spriteRipper, const Form& form, const std::string& prompt);
  // For a text without spaces that means something else without its end: its letters get smaller when there
  // is no room for one more.
  void shrinkToFit() { shrinks_ = true; }

  void addCharacter(const std::string& character, bool userInput = false) override;

 private:
  bool shrinks_ = false;
};

}  // namespace customspelling
