#pragma once

#include <filesystem>
#include <map>
#include <nlohmann/json_fwd.hpp>
#include <string>
#include <vector>

struct SpellingQuestion {
  std::string word;
  std::string sentence;
};

struct SpellingList {
  int id;
  std::string name;
  std::vector<SpellingQuestion> questions;
};

// Letters, with ' and - only inside.
bool isWord(const std::string& text);

// Throws when a word or its sentence can't be played in every game.
void checkQuestion(const SpellingQuestion& question);

// The spelling lists of all years, read from a folder and checked.
class SpellingLists {
 public:
  explicit SpellingLists(const std::filesystem::path& folder);

  // Null for an unknown id.
  const SpellingList* find(int id) const;
  const std::map<int, SpellingList>& all() const { return lists_; }

 private:
  void add(const nlohmann::ordered_json& entry);

  std::map<int, SpellingList> lists_;
};
