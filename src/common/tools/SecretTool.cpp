#include "common/tools/SecretTool.h"

#include "stage/values/Json.h"
#include "stage/values/Text.h"

namespace common {

namespace {

constexpr std::string_view SECRETS[] = {"password", "token", "jwt", "authorization", "cookie"};

bool sameLetters(std::string_view a, std::string_view b) {
  return std::equal(a.begin(), a.end(), b.begin(), b.end(), [](char x, char y) {
    return std::tolower(static_cast<unsigned char>(x)) == std::tolower(static_cast<unsigned char>(y));
  });
}

// Moves `place` past one of the marks when it stands there.
bool skip(std::string_view text, std::size_t& place, std::initializer_list<std::string_view> marks) {
  for (std::string_view mark : marks) {
    if (!sameLetters(text.substr(place, mark.size()), mark)) continue;
    place += mark.size();
    return true;
  }
  return false;
}

// Where the secret word ends that begins at `place`; `place` when none does.
std::size_t endOfSecret(std::string_view text, std::size_t place) {
  for (std::string_view secret : SECRETS)
    if (sameLetters(text.substr(place, secret.size()), secret)) return place + secret.size();
  return place;
}

std::size_t endOfQuoted(std::string_view text, std::size_t place, std::string_view quote) {
  while (place < text.size() && text.substr(place, quote.size()) != quote)
    place += text[place] == '\\' ? 2 : 1;
  return std::min(place, text.size());
}

// The value from `place` on, which may be quoted, also within a quoted text.
std::size_t endOfValue(std::string_view text, std::size_t& place, bool isVariable) {
  for (std::string_view quote : {"\\\"", "\"", "'"}) {
    if (text.substr(place, quote.size()) != quote) continue;
    place += quote.size();
    return endOfQuoted(text, place, quote);
  }
  std::size_t end = place;
  const std::string_view ends = isVariable ? "& \t\r\n\"'" : "&\r\n,}\"";
  while (end < text.size() && ends.find(text[end]) == std::string_view::npos && text.substr(end, 3) != "%26")
    ++end;
  return end;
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
  for (std::string_view secret : SECRETS)
    if (name.size() >= secret.size() && sameLetters(name.substr(name.size() - secret.size()), secret))
      return true;
  return false;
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

std::string SecretTool::maskedText(std::string_view text) {
  std::string masked;
  std::size_t copied = 0;
  for (std::size_t place = 0; place < text.size(); ++place) {
    std::size_t after = endOfSecret(text, place);
    if (after == place) continue;
    while (skip(text, after, {"]", "%5D", "\\\"", "\"", "'", " "})) {
    }
    const bool isVariable = skip(text, after, {"=", "%3D"});
    if (!isVariable && !skip(text, after, {":", "%3A"})) continue;
    while (skip(text, after, {" "})) {
    }
    const std::size_t end = endOfValue(text, after, isVariable);
    masked.append(text.substr(copied, after - copied)).append(MASK);
    copied = end;
    place = end == 0 ? 0 : end - 1;
  }
  return masked.append(text.substr(copied));
}

}  // namespace common
