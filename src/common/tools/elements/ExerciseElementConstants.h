#pragma once

namespace common {

// Names that question data and the question engine agree on.
struct ExerciseElementConstants {
  // States of a question and of its answer parts; only a whole question can be in error.
  static constexpr const char* STATE_DEFAULT = "STATE.DEFAULT";
  static constexpr const char* STATE_ERROR = "STATE_ERROR";
  static constexpr const char* STATE_READY = "STATE.READY";
  static constexpr const char* STATE_CORRECT = "STATE.CORRECT";
  static constexpr const char* STATE_WRONG = "STATE.WRONG";

  // Kinds of elements.
  static constexpr const char* LAYOUT_WORD = "Word";
  static constexpr const char* LAYOUT_TEXTBLOCK = "Block";
  static constexpr const char* LAYOUT_SPACER = "Spacer";
  static constexpr const char* LAYOUT_COMPONENT = "Component";
  static constexpr const char* LAYOUT_REFERENCE = "Reference";
  static constexpr const char* LAYOUT_BLOCK = "Block";
  static constexpr const char* LAYOUT_LINEBREAK = "LineBreak";
  static constexpr const char* ACTION_WORD = "Action Word";
  static constexpr const char* HYPERLINK_WORD = "Hyper Link Word";

  // Kinds of answer parts.
  static constexpr const char* COMP_MULTICHOICE = "multiple-choice";
  static constexpr const char* COMP_ORDERING = "ordering";
  static constexpr const char* COMP_CLOSEEXERCISE = "close-exercise";
  static constexpr const char* COMP_FLIPBOOK = "flip-book";
  static constexpr const char* COMP_ORDEREDLIST = "correct-order";
  static constexpr const char* COMP_MATCHTEXT = "match-text";
  static constexpr const char* COMP_MIXEDLETTERS = "mixed-letters";
  static constexpr const char* COMP_MISSINGLETTERS = "empty-space";
  static constexpr const char* COMP_MODIFYSENTENCE = "modify-sentence";
  static constexpr const char* COMP_WORDFORM = "word-form";
  static constexpr const char* COMP_DROPDOWN = "drop-down";
};

}  // namespace common
