#pragma once

#include "common/widgets/boxes/VBox.h"
#include "common/widgets/text/InlineTextBuilder.h"
#include "stage/input/PointerEvent.h"

namespace common {

// The text of a question with its answer parts in their places; drop-downs stand in a column beside their
// paragraphs. It is laid out anew whenever what it shows has changed. The page of the question owns it.
class QuestionBodyText : public VBox {
 public:
  // In design units.
  explicit QuestionBodyText(double unscaledWidth);

  // How much of the width the text may take; all of it unless this is called, before the set-up.
  void setTextWidth(double unscaledWidth) { textWidth_ = unscaledWidth; }
  // Makes the builder, which is then given the parts that stand in the text.
  void setupInlineTextMinimal(SpriteRipper* spriteRipper);
  InlineTextBuilder& inlineTextBuilder() { return *builder_; }

  void setupInlineText(const QuestionElements& elements, SpriteRipper* spriteRipper);

  // After the words of the elements have changed.
  void redrawText() { build(); }
  // All answers that were given in popups up to now.
  void updateUserRespsonses(const TaskUserResponses& responses);
  void showUserAnswers() { show(InlineTextBuilder::State::USER_ANSWERS); }
  void showCorrectAnswers() { show(InlineTextBuilder::State::CORRECT_ANSWERS); }

 private:
  void show(InlineTextBuilder::State state);
  void build();
  void addDropDownParagraph(const InlineTextBuilder::Lines& lines, std::size_t index);
  void addSeparator();
  void addRoom(VBox& column, int unscaledHeight);
  void onClick(stage::PointerEvent& event);
  void onAddedToStage();
  void onKeyDown(const stage::Event& event);

  double width_;
  double textWidth_;
  stage::Ref<SpriteRipper> spriteRipper_;
  std::unique_ptr<InlineTextBuilder> builder_;
  QuestionElements elements_;
  TaskUserResponses responses_;
  stage::Ref<VBox> inlineText_;
};

}  // namespace common
