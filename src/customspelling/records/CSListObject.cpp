#include "customspelling/records/CSListObject.h"

#include <algorithm>

#include "common/tools/consts/SpellingGameConsts.h"
#include "customspelling/records/CSConsts.h"

namespace customspelling {

using common::CSWordObject;

CSListObject::CSListObject(const stage::Value& list, bool newList)
    : id_(list.get("_id").isNone() ? "" : list.get("_id").toText()),
      name_(list.get("name").text()),
      newList_(newList) {
  for (const stage::Value& word : list.get("words").items())
    words_.push_back(stage::make<CSWordObject>(word.get("word").text(), word.get("sentence").text()));
  for (const stage::Value& game : list.get("games").items()) games_.emplace_back(game);
}

stage::Ref<CSListObject> CSListObject::generateEmptyList() {
  const auto list = stage::make<CSListObject>(stage::Record{{"name", CSConsts::UNTITLED_LIST}}, true);
  for (const auto& game : common::SpellingGameConsts::gameObjsAr) list->games_.emplace_back(game.gameId);
  return list;
}

void CSListObject::addWord(const std::string& word) {
  words_.push_back(stage::make<CSWordObject>(word, CSWordObject::NO_SENTENCE));
}

void CSListObject::removeWord(const std::string& word) {
  const auto last =
      std::find_if(words_.rbegin(), words_.rend(), [&](const auto& each) { return each->word() == word; });
  if (last != words_.rend()) words_.erase(std::next(last).base());
}

CSGameObject CSListObject::result(int gameId) const {
  const auto last = std::find_if(games_.rbegin(), games_.rend(),
                                 [&](const CSGameObject& game) { return game.gameId() == gameId; });
  return last == games_.rend() ? CSGameObject(gameId) : *last;
}

stage::Value CSListObject::jsonValue() const {
  stage::Value words = stage::Value::list();
  for (const auto& word : words_) words.push(word->jsonValue());
  stage::Record list{{"name", name_}, {"words", words}};
  if (!id_.empty()) list["_id"] = id_;
  return list;
}

}  // namespace customspelling
