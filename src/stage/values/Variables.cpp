#include "stage/values/Variables.h"

#include "stage/values/Encoding.h"
#include "stage/values/Text.h"

namespace stage {

namespace {

std::string decoded(std::string_view text) {
  return encoding::percentDecoded(text::replaced(text, "+", " "));
}

const std::string NO_TEXT;

}  // namespace

Variables Variables::parse(std::string_view query) {
  const auto mark = query.find('?');
  if (mark != std::string_view::npos) query.remove_prefix(mark + 1);
  Variables variables;
  for (const std::string& pair : text::split(query, "&")) {
    if (pair.empty()) continue;
    const auto equals = std::min(pair.find('='), pair.size());
    const auto value = std::string_view(pair).substr(std::min(equals + 1, pair.size()));
    variables.pairs_.emplace_back(decoded(std::string_view(pair).substr(0, equals)), decoded(value));
  }
  return variables;
}

void Variables::set(std::string_view name, const Value& value) {
  for (auto& [known, text] : pairs_) {
    if (known != name) continue;
    text = value.toText();
    return;
  }
  pairs_.emplace_back(name, value.toText());
}

const std::string& Variables::get(std::string_view name) const {
  for (const auto& [known, text] : pairs_)
    if (known == name) return text;
  return NO_TEXT;
}

bool Variables::has(std::string_view name) const {
  return std::any_of(pairs_.begin(), pairs_.end(), [&](const auto& pair) { return pair.first == name; });
}

void Variables::remove(std::string_view name) {
  std::erase_if(pairs_, [&](const auto& pair) { return pair.first == name; });
}

std::string Variables::encoded() const {
  std::string text;
  for (const auto& [name, value] : pairs_) {
    if (!text.empty()) text += '&';
    text += encoding::percentEncoded(name) + '=' + encoding::percentEncoded(value);
  }
  return text;
}

}  // namespace stage
