#pragma once

#include <string_view>

enum class AnswerForm { Choice, Order, Text, Change };

// A way to answer, under the app's name, and what the child is told unless the question says it.
struct AnswerKind {
  std::string_view component;
  AnswerForm form;
  bool inText;  // may stand in braces in the body
  bool below;   // may stand under the body
  const char* instruction;
};

inline constexpr std::string_view DROP_DOWN = "drop-down";
inline constexpr std::string_view CLOZE = "close-exercise";
inline constexpr std::string_view TYPED = "match-text";
inline constexpr std::string_view MIXED_LETTERS = "mixed-letters";
inline constexpr std::string_view MISSING_LETTERS = "empty-space";

inline constexpr AnswerKind ANSWER_KINDS[] = {
    {"multiple-choice", AnswerForm::Choice, true, true, "Choose the right answer."},
    {"ordering", AnswerForm::Choice, true, true, "Choose one of the words."},
    {"flip-book", AnswerForm::Choice, false, true, "Turn the cards until the right one shows."},
    {DROP_DOWN, AnswerForm::Choice, true, false, "Choose an answer for each line."},
    {"correct-order", AnswerForm::Order, false, true, "Drag the lines into the right order."},
    {CLOZE, AnswerForm::Text, true, false, "Drag the words into the gaps."},
    {TYPED, AnswerForm::Text, false, true, "Type your answer."},
    {MIXED_LETTERS, AnswerForm::Text, false, true, "Put the letters in the right order."},
    {"word-form", AnswerForm::Text, true, false, "Type each word in the form that fits."},
    {MISSING_LETTERS, AnswerForm::Text, true, false, "Type the missing letters."},
    {"modify-sentence", AnswerForm::Change, true, false, "Touch the words that need a change."},
};

// What a mark does to the word that carries it, and what its switch is called.
struct Change {
  std::string_view mark;
  const char* action;
  const char* meta;
  const char* label;
};

inline constexpr Change CHANGES[] = {
    {"noun", "paint", "noun", "Noun"},
    {"proper-noun", "paint", "proper-noun", "Proper noun"},
    {"common-noun", "paint", "common-noun", "Common noun"},
    {"pronoun", "paint", "pronoun", "Pronoun"},
    {"verb", "paint", "verb", "Verb"},
    {"adjective", "paint", "adjective", "Adjective"},
    {"adverb", "paint", "adverb", "Adverb"},
    {"preposition", "paint", "preposition", "Preposition"},
    {"conjunction", "paint", "conjunction", "Conjunction"},
    {"interjection", "paint", "interjection", "Interjection"},
    {"capital", "capitalise", "", "Capital letter"},
    {"full-stop", "suffix", ".", "Full stop"},
    {"comma", "suffix", ",", "Comma"},
    {"question-mark", "suffix", "?", "Question mark"},
    {"exclamation-mark", "suffix", "!", "Exclamation mark"},
    {"colon", "suffix", ":", "Colon"},
    {"semicolon", "suffix", ";", "Semicolon"},
    {"speech-begins", "prefix", "\"", "Speech begins"},
    {"speech-ends", "suffix", "\"", "Speech ends"},
};
