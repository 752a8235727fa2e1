#include "server/lessons/Dictionary.h"

#include "server/lessons/ContentFile.h"
#include "server/lessons/SpellingLists.h"
#include "server/web/Text.h"

#include <algorithm>
#include <fstream>
#include <nlohmann/json.hpp>

namespace {

constexpr std::size_t SHORTEST = 2;
constexpr std::size_t LONGEST = 14;

}  // namespace

Dictionary::Dictionary(const std::filesystem::path& blocked, const SpellingLists& lists) {
  readContentFile(blocked, [&](const auto& words) { words.get_to(blocked_); });
  text_.resize(std::filesystem::file_size(SYSTEM_WORDS));
  std::ifstream(SYSTEM_WORDS).read(text_.data(), static_cast<std::streamsize>(text_.size()));
  for (const auto& [id, list] : lists.all()) {
    for (const SpellingQuestion& question : list.questions) text_ += question.word + '\n';
  }
  words_.reserve(static_cast<std::size_t>(std::count(text_.begin(), text_.end(), '\n')));
  for (std::size_t start = 0, end; (end = text_.find('\n', start)) != std::string::npos; start = end + 1)
    words_.insert(std::string_view(text_).substr(start, end - start));
}

std::optional<std::string> Dictionary::spelling(const std::string& typed) const {
  if (typed.size() < SHORTEST || typed.size() > LONGEST || !isWord(typed)) return std::nullopt;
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
