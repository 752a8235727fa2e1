#pragma once

#include <string>
#include <unordered_set>

struct lexicon_struct;

// Tells how words sound that the voice's lexicon lacks, from words that it has: "litre" from "liter",
// "globes" from "globe", "slither" from "slithering", "piglet" from "pig" and "let".
class WordParts {
 public:
  explicit WordParts(const lexicon_struct* lexicon);

  // With a blank between two sounds. Those of a word that is not made of others are guessed from its letters.
  std::string sounds(const std::string& word) const;

 private:
  // Each returns nothing for a word that is not made in this way.
  std::string fromAmerican(const std::string& word) const;
  std::string fromStem(const std::string& word) const;
  std::string fromLonger(const std::string& word) const;
  std::string fromBeginning(const std::string& word) const;
  std::string fromHalves(const std::string& word) const;

  std::string lookUp(const std::string& word) const;

  const lexicon_struct* lexicon_;
  // Those from which the lexicon was made. It has only the ones that it would guess wrong from their letters.
  std::unordered_set<std::string> known_;
  // Only these count as parts, for many known words are names, which stand in any word.
  std::unordered_set<std::string> english_;
};
