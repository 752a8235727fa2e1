#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace common {

// What the app does with words and sentences. A letter or digit is one of a–z, A–Z and 0–9 here; all else,
// accented letters too, counts as punctuation.
struct StringTool {
  // The normal form, in which typed answers, spelling words, sound keys and names of files are compared:
  // lower case, no punctuation at either end, no line feeds.
  static std::string convertToLowerCaseAndRemovePunctuationFromStartAndEnd(std::string_view text);
  static std::string removePunctuationFromStartAndEnd(std::string_view text);
  static std::string removePunctuationFromEndOfString(std::string_view text);
  // The normal forms of what stands between the single blanks.
  static std::vector<std::string> generateCleanWordsArray(std::string_view sentence);

  // The sentence with the first occurrence of the word hidden by "_", and a blank at its end.
  static std::string censorWordFromSentence(std::string_view sentence, std::string_view wordToBeCensored);

  static std::string replaceMultipleSpacesWithSingleSpace(std::string_view text);
  static std::string convertHTMLCodesBackToString(std::string_view text);
  // A text longer than maxChar ends in "..." and is then maxChar long.
  static std::string truncateWord(std::string_view text, int maxChar);

  static bool isSpeakerAllowedForThisWord(std::string_view word) { return !isStringJustPunctuation(word); }
  // No letter or digit of any script; true for the empty text.
  static bool isStringJustPunctuation(std::string_view word);
  // True for the empty text.
  static bool isStringJustWhitespace(std::string_view text);
  static bool isStringNullOrJustWhiteSpace(std::string_view text) { return isStringJustWhitespace(text); }
  // Lower case only.
  static bool isValidEmail(std::string_view text);
  static bool containsWhiteSpace(std::string_view text);
  static bool containsADigit(std::string_view text);
  // 1 to 45 of them.
  static bool containsOnlyDigits(std::string_view text);
};

}  // namespace common
