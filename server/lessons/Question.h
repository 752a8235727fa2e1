#pragma once

#include <map>
#include <nlohmann/json_fwd.hpp>
#include <optional>
#include <string>

// One question of a worksheet.
struct Question {
  int id;
  std::string document;                // JSON object, as the app reads it
  std::map<int, std::string> answers;  // what is right, as JSON, by the id of the answer's element
  bool likeASentence;                  // a text may have capitals and a mark at its end
};

// Whether all answers are right; nothing when these are no answers to the question.
std::optional<bool> isRight(const Question& question, const nlohmann::json& answers);
