#pragma once

#include <filesystem>
#include <map>
#include <optional>
#include <string>

// A word as its sound is called: in lower case, without accents and what stands around it; empty without
// letter or digit.
std::string soundName(std::string word);

// What the voice says for a sound that the app asks for by name.
class SpokenTexts {
 public:
  // Reads spoken-texts.json and pronunciations.json of the folder.
  explicit SpokenTexts(const std::filesystem::path& folder);

  // Nothing for names that are no words.
  std::optional<std::string> word(const std::string& name) const;
  // Nothing for names that the school doesn't know; the group is "instructions" or "feedback".
  std::optional<std::string> text(const std::string& group, const std::string& name) const;
  // The sentences as they must be written for the voice to say them right.
  std::string respelt(const std::string& sentences) const;

 private:
  using Respellings = std::map<std::string, std::string>;

  std::map<std::string, std::map<std::string, std::string>> texts_;
  Respellings alone_;       // of words that sound otherwise in a sentence
  Respellings everywhere_;  // of words, and of a few words in a row
};
