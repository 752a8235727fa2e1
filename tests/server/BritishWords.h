#pragma once

#include "server/lessons/SpokenTexts.h"

#include <fstream>
#include <set>
#include <string>

// The words of the system's British dictionary, in lower case, and those that are added.
inline std::set<std::string> britishWordsAnd(std::set<std::string> words) {
  std::ifstream file("/usr/share/dict/british-english");
  for (std::string word; file >> word;) words.insert(soundName(word));
  return words;
}
