#include "server/lessons/SpokenTexts.h"

#include "server/lessons/ContentFile.h"
#include "server/web/Text.h"

#include <algorithm>
#include <nlohmann/json.hpp>

namespace {

constexpr std::size_t LONGEST_WORD = 40;

bool isLetterOrDigit(char c) { return (c >= 'a' && c <= 'z') || (c >= '0' && c <= '9'); }
bool isSpeakable(char c) { return isLetterOrDigit(c) || c == '\'' || c == '-' || c == ' '; }

}  // namespace

std::string soundName(std::string word) {
  constexpr std::string_view CURLY = "\u2019";
  for (std::size_t at; (at = word.find(CURLY)) != word.npos;) word.replace(at, CURLY.size(), "'");
  word = lowerCase(word);
  const auto start = std::find_if(word.begin(), word.end(), isLetterOrDigit);
  const auto end = std::find_if(word.rbegin(), std::make_reverse_iterator(start), isLetterOrDigit).base();
  return {start, end};
}

SpokenTexts::SpokenTexts(const std::filesystem::path& folder) {
  readContentFile(folder / "spoken-texts.json").get_to(texts_);
  readContentFile(folder / "pronunciations.json").get_to(pronunciations_);
}

std::optional<std::string> SpokenTexts::word(const std::string& name) const {
  const std::string word = soundName(name);
  if (word.empty() || word.size() > LONGEST_WORD || !std::all_of(word.begin(), word.end(), isSpeakable)) {
    return std::nullopt;
  }
  const auto written = pronunciations_.find(word);
  return written == pronunciations_.end() ? word : written->second;
}

std::optional<std::string> SpokenTexts::text(const std::string& group, const std::string& name) const {
  const auto& texts = texts_.at(group);
  const auto found = texts.find(name);
  if (found == texts.end()) return std::nullopt;
  return found->second;
}
