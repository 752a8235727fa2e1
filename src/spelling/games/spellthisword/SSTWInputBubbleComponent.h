#pragma once

#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "common/widgets/text/FteInputTextComponent.h"
#include "common/widgets/text/FteTextComponent.h"

namespace spelling {

// The speech bubble into which the word is typed. After a wrong answer it shows the right spelling above it.
class SSTWInputBubbleComponent : public common::StaticSpriteComponent {
 public:
  static constexpr const char* INPUT_BUBBLE_NAME = "inputBubbleAsset";

  void setupInputBubbleComponent(common::SpriteRipper* spriteRipper, const stage::Point& position,
                                 int fontSize);

  common::FteInputTextComponent* inputText() const { return inputText_; }
  void showInput();
  void showWrongAnswerFeedback(const std::string& expectedAnswer);

 private:
  stage::Ref<common::FteTextComponent> addFeedbackText(double secondsOfTween);
  void placeCross();
  void write(common::FteTextComponent& text, const std::string& answer, std::uint32_t colour, double y);

  stage::Ref<common::FteInputTextComponent> inputText_;
  stage::Ref<common::FteTextComponent> expectedAnswerTxt_;
  stage::Ref<common::FteTextComponent> redEnteredAnswerTxt_;
  // Moves with the red text.
  stage::Ref<common::StaticSpriteComponent> cross_;
  int fontSize_ = 0;
};

}  // namespace spelling
