#include "common/tools/StringTool.h"

#include <algorithm>

#include "stage/values/Text.h"
#include "stage/values/Utf8.h"

namespace common {

namespace text = stage::text;

namespace {

bool isDigit(char character) { return character >= '0' && character <= '9'; }
bool isSmallLetter(char character) { return character >= 'a' && character <= 'z'; }

// Begins with a small letter or digit, and holds only those and the given marks.
bool isEmailWord(std::string_view word, std::string_view marks) {
  const auto plain = [](char character) { return isSmallLetter(character) || isDigit(character); };
  return !word.empty() && plain(word.front()) && std::all_of(word.begin(), word.end(), [&](char character) {
    return plain(character) || marks.find(character) != std::string_view::npos;
  });
}

}  // namespace

std::string StringTool::convertToLowerCaseAndRemovePunctuationFromStartAndEnd(std::string_view text) {
  return removePunctuationFromStartAndEnd(text::lowerCase(text));
}

std::string StringTool::removePunctuationFromStartAndEnd(std::string_view text) {
  while (!text.empty() && !text::isPlainLetterOrDigit(text.front())) text.remove_prefix(1);
  std::string cleaned = removePunctuationFromEndOfString(text);
  std::erase(cleaned, '\n');
  return cleaned;
}

std::string StringTool::removePunctuationFromEndOfString(std::string_view text) {
  while (!text.empty() && !text::isPlainLetterOrDigit(text.back())) text.remove_suffix(1);
  return std::string(text);
}

std::vector<std::string> StringTool::generateCleanWordsArray(std::string_view sentence) {
  std::vector<std::string> words = text::split(sentence, " ");
  for (std::string& word : words) word = convertToLowerCaseAndRemovePunctuationFromStartAndEnd(word);
  return words;
}

std::string StringTool::censorWordFromSentence(std::string_view sentence, std::string_view wordToBeCensored) {
  std::vector<std::string> words = text::split(sentence, " ");
  const std::vector<std::string> cleaned = generateCleanWordsArray(sentence);
  const auto found = std::find(cleaned.begin(), cleaned.end(), text::lowerCase(wordToBeCensored));
  if (found != cleaned.end())
    for (char& character : words[found - cleaned.begin()])
      if (text::isPlainLetterOrDigit(character)) character = '_';
  return text::join(words, " ") + " ";
}

std::string StringTool::replaceMultipleSpacesWithSingleSpace(std::string_view text) {
  std::string folded;
  std::size_t place = 0;
  while (place < text.size()) {
    std::size_t end = place;
    int spaces = 0;
    while (end < text.size()) {
      const std::size_t bytes = stage::utf8::at(text, end).bytes;
      if (!text::hasWhiteSpace(text.substr(end, bytes))) break;
      end += bytes;
      ++spaces;
    }
    if (spaces == 0) end += stage::utf8::at(text, end).bytes;
    folded += spaces > 1 ? std::string_view(" ") : text.substr(place, end - place);
    place = end;
  }
  return folded;
}

std::string StringTool::convertHTMLCodesBackToString(std::string_view text) {
  constexpr std::string_view CODES[][2] = {
      {"&apos;", "'"}, {"&quot;", "\""}, {"&amp;", "&"}, {"&lt;", "<"}, {"&gt;", ">"}};
  std::string decoded(text);
  for (const auto& [code, character] : CODES) decoded = text::replaced(decoded, code, character);
  return decoded;
}

std::string StringTool::truncateWord(std::string_view text, int maxChar) {
  if (static_cast<int>(text::length(text)) <= maxChar) return std::string(text);
  return text::cut(text, 0, std::max(0, maxChar - 3)) + "...";
}

bool StringTool::isStringJustPunctuation(std::string_view word) { return !text::hasLetterOrDigit(word); }

bool StringTool::isStringJustWhitespace(std::string_view text) { return text::isBlank(text); }

bool StringTool::isValidEmail(std::string_view text) {
  const auto at = text.find('@');
  const auto lastPoint = text.rfind('.');
  if (at == std::string_view::npos || lastPoint == std::string_view::npos || lastPoint < at) return false;
  const std::string_view top = text.substr(lastPoint + 1);
  if (top.size() < 2 || top.size() > 6 || !std::all_of(top.begin(), top.end(), isSmallLetter)) return false;
  for (const std::string& label : text::split(text.substr(at + 1, lastPoint - at - 1), "."))
    if (!isEmailWord(label, "-_")) return false;
  return isEmailWord(text.substr(0, at), "-._");
}

bool StringTool::containsWhiteSpace(std::string_view text) { return text::hasWhiteSpace(text); }

bool StringTool::containsADigit(std::string_view text) {
  return std::any_of(text.begin(), text.end(), isDigit);
}

bool StringTool::containsOnlyDigits(std::string_view text) {
  return !text.empty() && text.size() <= 45 && std::all_of(text.begin(), text.end(), isDigit);
}

}  // namespace common
