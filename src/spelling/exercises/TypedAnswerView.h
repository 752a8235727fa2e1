#pragma once

#include "spelling/exercises/SpellingShell.h"

namespace spelling {

// Base of the games in which the answer is typed. A question goes through the three phases in turn; what keys
// do follows from them, also after a popup.
class TypedAnswerView : public SpellingShell {
 public:
  void appendCharacterToCurInputTextComponent(const std::string& character) override;
  void deleteLastCharacterFromCurInputTextComponent() override;
  void onKeyboardClosed() override;

 protected:
  enum class Phase {
    // Keys do nothing.
    WAITING,
    // The return key marks the answer.
    TYPING,
    // The return key goes on.
    MARKED,
  };

  using SpellingShell::SpellingShell;

  Phase phase() const { return phase_; }
  void setPhase(Phase phase) { phase_ = phase; }

  // Not called for an answer without a letter. It moves on to another phase.
  virtual void mark(const std::string& answer) = 0;
  virtual void continueExercise() = 0;
  // What is typed, without white space at its ends.
  virtual std::string typedAnswer() const = 0;
  // Selects the input line again, which has lost its selection to a popup.
  virtual void resumeTyping() = 0;

  void defaultKeyboardReturnFunc() override;
  void applyPhase() override;

 private:
  Phase phase_ = Phase::WAITING;
};

}  // namespace spelling
