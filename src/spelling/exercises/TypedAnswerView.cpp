#include "spelling/exercises/TypedAnswerView.h"

namespace spelling {

void TypedAnswerView::appendCharacterToCurInputTextComponent(const std::string& character) {
  if (phase_ == Phase::TYPING) SpellingShell::appendCharacterToCurInputTextComponent(character);
}

void TypedAnswerView::deleteLastCharacterFromCurInputTextComponent() {
  if (phase_ == Phase::TYPING) SpellingShell::deleteLastCharacterFromCurInputTextComponent();
}

void TypedAnswerView::defaultKeyboardReturnFunc() {
  if (phase_ == Phase::MARKED) return continueExercise();
  if (phase_ != Phase::TYPING) return;
  const std::string answer = typedAnswer();
  if (!answer.empty()) mark(answer);
}

// The hardware's return key is still wanted when marking has closed the on-screen keyboard.
void TypedAnswerView::onKeyboardClosed() {
  SpellingShell::onKeyboardClosed();
  if (phase_ == Phase::MARKED) enableKeyboardManager();
}

void TypedAnswerView::applyPhase() {
  if (phase_ == Phase::TYPING) resumeTyping();
}

}  // namespace spelling
