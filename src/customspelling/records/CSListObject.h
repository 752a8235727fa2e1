#pragma once

#include <vector>

#include "common/tools/objects/CSWordObject.h"
#include "customspelling/records/CSGameObject.h"

namespace customspelling {

// One of the student's own spelling lists, with the results in each game. A new one has no id, and the school
// doesn't know it yet.
class CSListObject : public stage::Object, public stage::JsonWritable {
 public:
  // How far the list, or the wish to delete it, has come on its way to the school.
  enum class Saving { NOT_YET, UNDER_WAY, DONE, REFUSED };

  // As the server sends it.
  explicit CSListObject(const stage::Value& list, bool newList = false);
  // A new list, without results in any game.
  static stage::Ref<CSListObject> generateEmptyList();

  const std::string& id() const { return id_; }
  bool isNewList() const { return newList_; }
  const std::string& name() const { return name_; }
  void setName(const std::string& name) { name_ = name; }

  const std::vector<stage::Ref<common::CSWordObject>>& words() const { return words_; }
  void addWord(const std::string& word);
  // The last that is spelt exactly so.
  void removeWord(const std::string& word);

  // Without a result: 0, 0 and the empty text.
  int retrieveGameAccuracy(int gameId) const { return result(gameId).bestScore(); }
  int retrieveGameNumAttempts(int gameId) const { return result(gameId).numAttempts(); }
  std::string retrieveGameTrophy(int gameId) const { return result(gameId).trophy(); }

  // What the server is to know: {_id, name, words}, the words without their sentences.
  stage::Value jsonValue() const override;

  Saving saving = Saving::NOT_YET;

 private:
  CSGameObject result(int gameId) const;

  std::string id_;
  std::string name_;
  std::vector<stage::Ref<common::CSWordObject>> words_;
  std::vector<CSGameObject> games_;
  bool newList_;
};

}  // namespace customspelling
