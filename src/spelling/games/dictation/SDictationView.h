#pragma once

#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "spelling/games/TypedAnswerView.h"

namespace spelling {

// Dictation: a heard sentence is typed with all its capitals and stops. Each has one try, after which the
// right one is shown.
class SDictationView : public TypedAnswerView {
 public:
  SDictationView();

  void appendCharacterToCurInputTextComponent(const std::string& character) override;

 protected:
  void setupStage() override;
  // By the longest sentence of the whole list.
  int calcTextSize() const override;

  const std::string& askedFor() const override { return curQuestion.sentence; }
  void startQuestion() override;
  void mark(const std::string& answer) override;
  void continueExercise() override;

 private:
  void createInputBubble();
  void createAnswerBubble();
  void showAnswer(bool isShown);

  // The tick or cross beside the typed sentence.
  stage::Ref<common::StaticSpriteComponent> sign_;
  stage::Ref<common::StaticSpriteComponent> answerBubble_;
  stage::Ref<common::FteTextComponent> answerTxt_;
  stage::Ref<common::ButtonComponent> continueBtn_;
};

}  // namespace spelling
