#pragma once

#include "common/questions/QuestionTaskBase.h"
#include "common/tools/elements/TextElements.h"
#include "common/tools/events/CustomEvent.h"
#include "common/widgets/text/FteInputTextComponent.h"
#include "common/widgets/text/FteWordComponent.h"

namespace common {

// Type a word from its scrambled letters, or tap them. Letters that are used up are dim.
class TaskMixedLetters : public QuestionTaskBase {
 public:
  using QuestionTaskBase::QuestionTaskBase;

  void setupMixedLetters(MixedLettersElement* element, SpriteRipper* spriteRipper);

 protected:
  void retrieveUserData() override;
  void showCorrectAnswers() override;
  void showUserAnswers() override;

 private:
  using Letter = stage::Ref<FteWordComponent>;

  void makeLetters();
  stage::Ref<QMComponent> makeLetterRow(double width);
  // As wide as the room between two letters allows.
  void putOnTile(VBox& column, const FteWordComponent& letter, double room);
  void takeTaps(VBox& column, FteWordComponent& letter, double reach);
  stage::Ref<QMComponent> makeAnswerRow();
  void onLetterTapped(FteWordComponent& letter);
  // Refuses a letter that the word has not, or not so often.
  void onCharacterEntered(const CustomEvent& event);
  void onChanged();
  void dimUsedLetters();

  stage::Ref<SpriteRipper> spriteRipper_;
  stage::Ref<MixedLettersElement> element_;
  // As they stand. Those that were dimmed last come first in the other list.
  std::vector<Letter> letters_;
  std::vector<Letter> dimmedFirst_;
  stage::Ref<FteInputTextComponent> inputText_;
};

}  // namespace common
