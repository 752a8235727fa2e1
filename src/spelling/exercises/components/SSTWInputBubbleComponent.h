#pragma once

#include "common/render/StaticSpriteComponent.h"
#include "common/text/FteTextComponent.h"
#include "common/text/inputtext/FteInputTextComponent.h"

namespace spelling {

// The speech bubble into which the word is typed. After a wrong answer it shows the right spelling above it.
class SSTWInputBubbleComponent : public common::StaticSpriteComponent {
 public:
  static constexpr const char* INPUT_BUBBLE_NAME = "inputBubbleAsset";

  void setupInputBubbleComponent(common::SpriteRipper* spriteRipper, const stage::Point& position,
                                 int fontSize);

  // An empty line, ready for typing.
  void enableInput();
  // Goes on with what is typed: the line is selected, and so the on-screen keyboard comes up.
  void selectInput();
  void turnOffCursor() { inputText_->enableLockDown(); }
  std::string getString() const { return inputText_->text(); }

  void showWrongAnswerFeedback(const std::string& expectedAnswer);

 private:
  stage::Ref<common::FteTextComponent> addFeedbackText(double secondsOfTween);
  void write(common::FteTextComponent& text, const std::string& answer, std::uint32_t colour, double y);

  stage::Ref<common::FteInputTextComponent> inputText_;
  stage::Ref<common::FteTextComponent> expectedAnswerTxt_;
  stage::Ref<common::FteTextComponent> redEnteredAnswerTxt_;
  int fontSize_ = 0;
};

}  // namespace spelling
