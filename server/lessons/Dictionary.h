#pragma once

#include <filesystem>
#include <optional>
#include <string>
#include <unordered_set>
#include <vector>

class SpellingLists;
class SpokenTexts;

// The words that students may take into their own lists: those of the system's dictionary and of the school's
// lists that can be spoken, less what has no place in a classroom.
class Dictionary {
 public:
  // The file names blocked words; "*" at the end of one stands for any ending.
  Dictionary(const std::filesystem::path& blocked, const SpellingLists& lists, const SpokenTexts& texts);

  // How the word is to be spelt, which may differ in capitals from what was typed; nothing for an unknown
  // one.
  std::optional<std::string> spelling(const std::string& typed) const;

 private:
  bool isBlocked(const std::string& word) const;

  const SpokenTexts& texts_;
  std::unordered_set<std::string> words_;
  std::vector<std::string> blocked_;
};
