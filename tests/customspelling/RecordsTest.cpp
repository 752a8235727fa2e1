#include "customspelling/records/CSEmailObject.h"
#include "customspelling/records/CSListMenuObject.h"
#include "customspelling/records/CSListObject.h"

namespace customspelling {
namespace {

using stage::List;

stage::Ref<CSListObject> read(const char* list) {
  return stage::make<CSListObject>(stage::json::parse(list));
}

TEST(CSListObjectTest, ANewListIsEmptyAndHasNoId) {
  const auto list = CSListObject::generateEmptyList();
  EXPECT_EQ(stage::json::write(list->jsonValue()), R"({"name":"Untitled List","words":[]})");
  EXPECT_TRUE(list->isNewList());
}

TEST(CSListObjectTest, TheSchoolGetsTheWordsWithoutTheirSentences) {
  const auto list =
      read(R"({"_id":7,"name":"Sea","words":[{"word":"crab","sentence":"A crab."},{"word":"Crab"}]})");
  list->addWord("crab");
  EXPECT_EQ(stage::json::write(list->jsonValue()),
            R"({"_id":"7","name":"Sea","words":["crab","Crab","crab"]})");
  list->removeWord("crab");
  EXPECT_EQ(stage::json::write(list->jsonValue()), R"({"_id":"7","name":"Sea","words":["crab","Crab"]})");
}

TEST(CSListObjectTest, WhatIsMissingInAReplyIsEmpty) {
  const auto list = read(R"({"_id":"7"})");
  EXPECT_TRUE(list->words().empty());
  EXPECT_EQ(list->retrieveGameNumAttempts(104), 0);
  EXPECT_EQ(list->retrieveGameTrophy(104), "");
  EXPECT_TRUE(stage::make<CSEmailObject>(stage::Value())->emails().empty());
}

TEST(CSListObjectTest, TheLastResultOfAGameCounts) {
  const auto list =
      read(R"({"games":[{"game_id":104,"num_attempts":1,"best_score":50.9,"trophy":"trophyNoAward"},
                                      {"game_id":104,"num_attempts":3,"best_score":"90"}]})");
  EXPECT_EQ(list->retrieveGameNumAttempts(104), 3);
  EXPECT_EQ(list->retrieveGameAccuracy(104), 90);
  EXPECT_EQ(list->retrieveGameTrophy(104), "");
}

TEST(CSListMenuObjectTest, AListWithoutANameIsUntitled) {
  EXPECT_EQ(CSListMenuObject("7", "  ").name(), "Untitled List");
  EXPECT_EQ(CSListMenuObject("7", "Sea").name(), "Sea");
}

}  // namespace
}  // namespace customspelling
