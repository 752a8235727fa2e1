#include "common/tools/SecretTool.h"

#include <algorithm>

#include "stage/values/Encoding.h"
#include "stage/values/Json.h"
#include "stage/values/Text.h"

namespace common {

namespace {

constexpr std::string_view SECRETS[] = {"password", "token", "jwt", "authorization", "cookie"};
// A form can stand inside a form, encoded once more each time.
constexpr int MOST_FORMS = 4;

bool sameLetters(std::string_view a, std::string_view b) {
  return std::equal(a.begin(), a.end(), b.begin(), b.end(), [](char x, char y) {
    return std::tolower(static_cast<unsigned char>(x)) == std::tolower(static_cast<unsigned char>(y));
  });
}

// Where the secret word ends that begins at `place`; `place` when none does.
std::size_t endOfSecret(std::string_view text, std::size_t place) {
  for (std::string_view secret : SECRETS)
    if (sameLetters(text.substr(place, secret.size()), secret)) return place + secret.size();
  return place;
}

std::size_t findFirstOf(std::string_view text, std::string_view characters, std::size_t from) {
  return std::min(text.find_first_of(characters, from), text.size());
}

// A JSON text within another has its quotes behind a backslash, and those of its texts behind more.
std::size_t endOfQuoted(std::string_view text, std::size_t place, char quote, std::size_t backslashes) {
  for (std::size_t before = 0; place < text.size(); ++place) {
    if (text[place] == quote && before % (2 * backslashes + 2) == backslashes) return place - backslashes;
    before = text[place] == '\\' ? before + 1 : 0;
  }
  return place;
}

// Moves `place` to the value's first character. One without quotes takes the rest of the line.
std::size_t endOfMember(std::string_view text, std::size_t& place) {
  const std::size_t mark = std::min(text.find_first_not_of('\\', place), text.size());
  if (mark == text.size() || (text[mark] != '"' && text[mark] != '\''))
    return findFirstOf(text, "\r\n", place);
  const std::size_t backslashes = mark - place;
  place = mark + 1;
  return endOfQuoted(text, place, text[mark], backslashes);
}

// "name": "value", name: value, name = value
std::string withoutSecretMembers(std::string_view text) {
  std::string masked;
  std::size_t copied = 0;
  for (std::size_t place = 0; place < text.size(); ++place) {
    std::size_t after = endOfSecret(text, place);
    if (after == place) continue;
    after = text.find_first_not_of("\\\"'] ", after);
    if (after == std::string_view::npos) break;
    if (text[after] != ':' && text.substr(after - 1, 2) != " =") continue;
    after = std::min(text.find_first_not_of(' ', after + 1), text.size());
    const std::size_t end = endOfMember(text, after);
    masked.append(text.substr(copied, after - copied)).append(SecretTool::MASK);
    copied = end;
    place = end - 1;
  }
  return masked.append(text.substr(copied));
}

std::string maskedForms(std::string_view text, int forms);

// One variable of a form: name=value.
std::string maskedVariable(std::string_view variable, int forms) {
  const std::size_t value = variable.find('=') + 1;
  if (value == 0) return std::string(variable);
  const std::string name(variable.substr(0, value));
  if (SecretTool::isSecretName(stage::encoding::percentDecoded(name.substr(0, value - 1))))
    return name + SecretTool::MASK;
  const std::string decoded = stage::encoding::percentDecoded(variable.substr(value));
  if (forms == MOST_FORMS || decoded == variable.substr(value)) return std::string(variable);
  const std::string masked = maskedForms(decoded, forms + 1);
  return masked == decoded ? std::string(variable) : name + stage::encoding::percentEncoded(masked);
}

std::string maskedForms(std::string_view text, int forms) {
  std::string masked;
  for (std::size_t place = 0; place < text.size(); ++place) {
    const std::size_t end = findFirstOf(text, "&? \t\r\n\"'", place);
    masked += maskedVariable(text.substr(place, end - place), forms);
    if (end < text.size()) masked += text[end];
    place = end;
  }
  return withoutSecretMembers(masked);
}

bool looksLikeJson(std::string_view text) {
  const auto first = text.find_first_not_of(" \t\r\n");
  return first != std::string_view::npos && (text[first] == '{' || text[first] == '[');
}

std::string maskedBody(const std::string& text) {
  std::string masked = SecretTool::maskedText(text);
  if (masked == text || !looksLikeJson(text)) return masked;
  try {
    return stage::json::write(SecretTool::masked(stage::json::parse(text)));
  } catch (const stage::JsonError&) {
    return SecretTool::MASK;
  }
}

}  // namespace

bool SecretTool::isSecretName(std::string_view name) {
  while (name.ends_with(']')) name.remove_suffix(1);
  return std::any_of(std::begin(SECRETS), std::end(SECRETS), [&](std::string_view secret) {
    return name.size() >= secret.size() && sameLetters(name.substr(name.size() - secret.size()), secret);
  });
}

stage::Value SecretTool::masked(const stage::Value& value) {
  if (value.isText()) return maskedBody(value.text());
  if (value.isList()) {
    stage::List items;
    for (const stage::Value& item : value.items()) items.push_back(masked(item));
    return items;
  }
  if (value.isRecord()) {
    stage::Record members;
    for (const auto& [name, member] : value.members())
      members.emplace(name, isSecretName(name) ? stage::Value(MASK) : masked(member));
    return members;
  }
  return value;
}

std::string SecretTool::maskedText(std::string_view text) { return maskedForms(text, 0); }

}  // namespace common
