#include "common/Running.h"
#include "common/tools/consts/AccomplishmentConsts.h"
#include "common/tools/consts/KeyboardConsts.h"
#include "common/tools/consts/MinigameConsts.h"
#include "common/tools/consts/SpellingGameConsts.h"
#include "common/tools/consts/SubjectConsts.h"
#include "common/tools/consts/YearLevelConsts.h"
#include "stage/files/WholeFile.h"
#include "stage/values/Json.h"

namespace common {
namespace {

class TablesTest : public Running {};

TEST_F(TablesTest, EverySpellingGameIsWhole) {
  for (int id = 101; id <= 114; ++id) {
    EXPECT_FALSE(SpellingGameConsts::getGameName(id).empty());
    EXPECT_TRUE(SpellingGameConsts::getInfoBaseURL(id).ends_with("-info"));
    EXPECT_EQ(SpellingGameConsts::getRequiredSounds(id),
              id <= 102 || id == 104 || id == 105 || id == 107 ? "wordOnly" : "sentenceOnly");
  }
  EXPECT_EQ(SpellingGameConsts::getInstrBaseURL(111), "s-spell-this-word2-instr");
  EXPECT_EQ(SpellingGameConsts::getSpriteName(105), "WordSnapName");
}

stage::Value schoolContent(const char* file) {
  return stage::json::parse(stage::wholefile::read(std::string("server/content/") + file));
}

TEST_F(TablesTest, TheSchoolOffersEverySpellingGameAndSpeaksItsInstructions) {
  const stage::Value groups = schoolContent("whole-menu.json").get("games");
  const stage::Value spoken = schoolContent("spoken-texts.json").get("instructions");
  stage::Record titles;
  for (const auto& [group, games] : groups.members())
    for (const auto& [id, title] : games.members()) titles[id] = title;
  for (const SpellingGameObject& game : SpellingGameConsts::gameObjsAr) {
    EXPECT_EQ(titles[std::to_string(game.gameId)].text(), game.gameName);
    EXPECT_EQ(spoken.get(game.instrBaseURL()).text(), game.instrText) << game.instrBaseURL();
    EXPECT_EQ(spoken.get(game.infoBaseURL()).text(), game.infoText) << game.infoBaseURL();
  }
}

TEST_F(TablesTest, AnUnknownSpellingGameIsReportedAndThrown) {
  try {
    SpellingGameConsts::getGameName(100);
    FAIL();
  } catch (const std::runtime_error& error) {
    EXPECT_STREQ(error.what(), SpellingGameConsts::GET_GAME_NAME_ERROR);
  }
  EXPECT_EQ(reports, std::vector<std::string>{
                         "Could not find gameName for the given Spelling gameId: {\"gameId\":100}"});
}

TEST_F(TablesTest, Subjects) {
  EXPECT_EQ(SubjectConsts::translateFromServerSubjectNameToAppSubjectName("Quartz_Writing"), "WritingQuartz");
  EXPECT_EQ(SubjectConsts::translateFromServerSubjectNameToAppSubjectName("student_custom_spelling"),
            "Spelling");
  EXPECT_EQ(SubjectConsts::translateFromAppSubjectNameToServerSubjectName("Sight Words"), "vocab");
  EXPECT_EQ(SubjectConsts::translateFromAppSubjectNameToServerSubjectName("spelling"), "");
  EXPECT_EQ(reports, std::vector<std::string>{"Switch not found {\"sw\":\"spelling\"}"});
}

TEST_F(TablesTest, YearLevels) {
  EXPECT_TRUE(YearLevelConsts::isSpellingInThisYear("Grade 8"));
  EXPECT_FALSE(YearLevelConsts::isSpellingInThisYear("Grade 9"));
  EXPECT_FALSE(YearLevelConsts::isGrammarInThisYear("Year 1"));
  EXPECT_TRUE(YearLevelConsts::isGrammarInThisYear("Year 12"));
  EXPECT_FALSE(YearLevelConsts::isCompreInThisYear("year 3"));
}

TEST_F(TablesTest, WhatCanBeTyped) {
  for (const char* character : {"a", "Z", "0", " ", "\"", "?"})
    EXPECT_TRUE(KeyboardConsts::canCharacterBeAppended(character)) << character;
  for (const char* character : {"", "ab", "é", "\t", "|", "~"})
    EXPECT_FALSE(KeyboardConsts::canCharacterBeAppended(character)) << character;
  EXPECT_FALSE(KeyboardConsts::isReturnLabelAllowed("mark"));
}

TEST_F(TablesTest, Minigames) {
  EXPECT_EQ(MinigameConsts::retrieveGameIdFromName("treasure_crab"), 2);
  EXPECT_EQ(MinigameConsts::retrieveGameIdFromName("Treasure_crab"), 0);
  EXPECT_STREQ(AccomplishmentConsts::getMinigameMilestoneFromLevel(3), "minigame_4");
  EXPECT_EQ(AccomplishmentConsts::getMinigameMilestoneFromLevel(-1), nullptr);
  EXPECT_EQ(reports.size(), 1u);
  EXPECT_EQ(AccomplishmentConsts::getMinigameMilestoneFromLevel(4), nullptr);
  EXPECT_EQ(reports.size(), 2u);
}

}  // namespace
}  // namespace common
