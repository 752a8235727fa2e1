#include "common/tools/elements/ElementAnswers.h"

#include <algorithm>

#include "stage/values/Text.h"

namespace common {

namespace {

std::string lettersOf(const stage::Value& answer) {
  std::string letters = stage::text::lowerCase(answer.text());
  const std::size_t last = letters.find_last_not_of(" .!?");
  if (last != letters.npos) letters.erase(last + 1);
  return letters;
}

}  // namespace

void IdAnswer::setData(const stage::Value& data) {
  if (data.isNumber() && data.toNumber() >= 0) data_ = data.toInteger();
}

bool IdAnswer::equals(const IElementAnswer& other) const {
  return dynamic_cast<const IdAnswer*>(&other) && other.data() == data_;
}

bool StringAnswer::equals(const IElementAnswer& other) const {
  return dynamic_cast<const StringAnswer*>(&other) && other.data() == data_;
}

bool SentenceAnswer::equals(const IElementAnswer& other) const {
  return dynamic_cast<const SentenceAnswer*>(&other) && lettersOf(other.data()) == lettersOf(data_);
}

stage::Value ArrayAnswer::ofIds(const std::vector<int>& ids) {
  stage::Value answers = stage::Value::list();
  for (const int id : ids) answers.push(stage::make<IdAnswer>(id));
  return answers;
}

bool ArrayAnswer::equals(const IElementAnswer& other) const {
  if (!dynamic_cast<const ArrayAnswer*>(&other)) return false;
  const auto same = [](const stage::Value& a, const stage::Value& b) {
    const auto* mine = a.as<IElementAnswer>();
    const auto* theirs = b.as<IElementAnswer>();
    return mine && theirs && theirs->equals(*mine);
  };
  return std::equal(data_.items().begin(), data_.items().end(), other.data().items().begin(),
                    other.data().items().end(), same);
}

}  // namespace common
