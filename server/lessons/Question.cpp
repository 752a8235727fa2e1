#include "server/lessons/Question.h"

#include "server/web/Text.h"

#include <algorithm>
#include <nlohmann/json.hpp>

namespace {

using nlohmann::json;

bool isNumber(const json& value) { return value.is_number_integer(); }

// A text that was never typed comes as null.
bool isAnswer(const json& given, const json& right) {
  if (right.is_string()) return given.is_string() || given.is_null();
  return given.is_array() && std::all_of(given.begin(), given.end(), isNumber);
}

// Without what doesn't count in a sentence: capitals, and marks behind the letters.
std::string lettersOf(const json& text) {
  std::string letters = lowerCase(text);
  const std::size_t last = letters.find_last_not_of(" .!?");
  if (last != letters.npos) letters.erase(last + 1);
  return letters;
}

bool isSame(const json& given, const json& right, bool likeASentence) {
  if (!likeASentence || !given.is_string() || !right.is_string()) return given == right;
  return lettersOf(given) == lettersOf(right);
}

}  // namespace

std::optional<bool> isRight(const Question& question, const json& answers) {
  if (!answers.is_array() || answers.size() != question.answers.size()) return std::nullopt;
  std::map<int, json> given;
  for (const json& each : answers) {
    if (!each.is_object() || !isNumber(each.value("id", json())) || !each.contains("answer"))
      return std::nullopt;
    given[each["id"]] = each["answer"];
  }
  bool right = true;
  for (const auto& [element, text] : question.answers) {
    const auto answer = given.find(element);
    const json wanted = json::parse(text);
    if (answer == given.end() || !isAnswer(answer->second, wanted)) return std::nullopt;
    right = right && isSame(answer->second, wanted, question.likeASentence);
  }
  return right;
}
