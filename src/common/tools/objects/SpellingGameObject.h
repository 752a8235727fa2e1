#pragma once

#include <string>

namespace common {

// One spelling game of the table in SpellingGameConsts.
struct SpellingGameObject {
  int gameId;
  const char* gameName;
  const char* instrText;
  const char* infoText;
  const char* descriptionText;
  const char* baseURL;
  const char* requiredSounds;
  const char* spriteName;
  const char* gameSummary;
  // Its small picture among the games of an own list
  const char* iconName;

  std::string instrBaseURL() const { return std::string(baseURL) + "-instr"; }
  std::string infoBaseURL() const { return std::string(baseURL) + "-info"; }
};

}  // namespace common
