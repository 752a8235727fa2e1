#include "server/lessons/Dictionary.h"

#include "server/lessons/ContentFile.h"
#include "server/lessons/SpellingLists.h"
#include "server/lessons/SpokenTexts.h"
#include "server/web/Text.h"

#include <algorithm>
#include <fstream>
#include <nlohmann/json.hpp>

namespace {

constexpr const char* SYSTEM_WORDS = "/usr/share/dict/british-english";
constexpr std::size_t SHORTEST = 2;
constexpr std::size_t LONGEST = 14;

}  // namespace

Dictionary::Dictionary(const std::filesystem::path& blocked, const SpellingLists& lists,
                       const SpokenTexts& texts)
    : texts_(texts), blocked_(readContentFile(blocked)) {
  std::ifstream system(SYSTEM_WORDS);
  if (!system) throw std::runtime_error(std::string("there is no dictionary: ") + SYSTEM_WORDS);
  for (std::string word; std::getline(system, word);) words_.insert(word);
  for (const auto& [id, list] : lists.all()) {
    for (const SpellingQuestion& question : list.questions) words_.insert(question.word);
  }
}

std::optional<std::string> Dictionary::spelling(const std::string& typed) const {
  if (typed.size() < SHORTEST || typed.size() > LONGEST || !texts_.word(typed)) return std::nullopt;
  const std::string lower = lowerCase(typed);
  if (isBlocked(lower)) return std::nullopt;
  std::string capital = lower;
  capital[0] = static_cast<char>(std::toupper(static_cast<unsigned char>(capital[0])));
  for (const std::string& word : {typed, lower, capital}) {
    if (words_.contains(word)) return word;
  }
  return std::nullopt;
}

bool Dictionary::isBlocked(const std::string& word) const {
  const std::string owner = word.ends_with("'s") ? word.substr(0, word.size() - 2) : word;
  return std::any_of(blocked_.begin(), blocked_.end(), [&](const std::string& blocked) {
    return blocked.back() == '*' ? owner.starts_with(blocked.substr(0, blocked.size() - 1))
                                 : owner == blocked;
  });
}
