#pragma once

#include <filesystem>
#include <optional>
#include <string>
#include <string_view>
#include <unordered_set>
#include <vector>

class SpellingLists;

// The words that students may take into their own lists: those of the system's dictionary and of the school's
// lists, less what has no place in a classroom.
class Dictionary {
 public:
  // The file names blocked words; "*" at the end of one stands for any ending.
  Dictionary(const std::filesystem::path& blocked, const SpellingLists& lists);

  Dictionary(const Dictionary&) = delete;
  Dictionary& operator=(const Dictionary&) = delete;

  // How the word is to be spelt, which may differ in capitals from what was typed; nothing for an unknown
  // one.
  std::optional<std::string> spelling(const std::string& typed) const;

 private:
  bool isBlocked(const std::string& word) const;

  std::string text_;  // a word a line
  std::unordered_set<std::string_view> words_;
  std::vector<std::string> blocked_;
};
