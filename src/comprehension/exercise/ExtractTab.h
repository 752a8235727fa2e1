#pragma once

#include "common/widgets/buttons/ButtonComponent.h"

namespace comprehension {

// The blind that carries the reading text, with the buttons at its lower end.
class ExtractTab : public common::QMComponent {
 public:
  // These bubble.
  static constexpr const char* EVENT_EXIT_BUTTON = "ComprehensionExerciseContainer.EXIT_BUTTON";
  static constexpr const char* EVENT_SWAP = "ExtractTab.SWAP";

  ExtractTab();

  // The text is that of CompreModuleVO.
  void setupComponent(common::SpriteRipper* spriteRipper);
  // Shows the way to the questions, or else the one back to the text.
  void offerQuestions(bool offered);

 private:
  stage::Ref<common::ButtonComponent> makeButton(const char* libraryClass, const char* clickEvent);

  stage::Ref<common::ButtonComponent> showExtractButton_;
  stage::Ref<common::ButtonComponent> showQuestionsButton_;
};

}  // namespace comprehension
