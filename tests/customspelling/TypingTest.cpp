// Every key counts once, and nothing that was typed is lost.

#include "customspelling/ListMaker.h"

namespace customspelling {
namespace {

using common::PopupConsts;
using testing::ElementsAre;
using testing::IsEmpty;
using Editor = CSEditListView;

class TypingTest : public ListMaker {
 protected:
  TypingTest() {
    enter();
    tap("CSTutorialManager.CloseBtn");
    beginList();
  }
};

TEST_F(TypingTest, TheNameGoesIntoItsFieldOnlyAndTheWordsIntoTheirs) {
  user.type("My sea list with a long name");
  EXPECT_EQ(typed(NAME_FIELD), "My sea list with a l");
  user.key(stage::keys::RETURN);
  settle();
  EXPECT_FALSE(sees(NAME_FIELD));
  EXPECT_EQ(records().currentListObj->name(), "My sea list with a l");
  EXPECT_EQ(typed(WORD_FIELD), "");
  enterWord("whale");
  user.type("cra");
  EXPECT_THAT(words(), ElementsAre("whale"));
  EXPECT_EQ(typed(WORD_FIELD), "cra");
}

TEST_F(TypingTest, KeysWaitWhileAWordIsLookedUp) {
  name("Sea");
  typeAtOnce("whale\ncrabb\b\nshe");
  EXPECT_TRUE(reads(PopupConsts::SAVING_DATA_MSG));
  EXPECT_EQ(typed(WORD_FIELD), "whale");
  settle();
  EXPECT_THAT(words(), ElementsAre("whale", "crab"));
  EXPECT_EQ(typed(WORD_FIELD), "she");
}

TEST_F(TypingTest, ASecondReturnKeyIsNoWordThatIsMissing) {
  name("Sea");
  typeAtOnce("whale\n\n");
  settle();
  EXPECT_THAT(words(), ElementsAre("whale"));
  EXPECT_FALSE(reads(Editor::WARNING_PLEASE_ENTER_A_WORD));
}

TEST_F(TypingTest, WhoIsOnTheNextWordBeforeTheReturnKeyIsUpLosesNothing) {
  const auto goOn = [this](std::string_view next) {
    runtime.input().keyboard.keyDown(stage::keys::RETURN);
    user.type(next);
    runtime.input().keyboard.keyUp(stage::keys::RETURN);
    settle();
  };
  user.type("Sea");
  goOn("whale");
  EXPECT_EQ(records().currentListObj->name(), "Sea");
  goOn("cr");
  EXPECT_THAT(words(), ElementsAre("whale"));
  EXPECT_EQ(typed(WORD_FIELD), "cr");
}

TEST_F(TypingTest, ARefusedWordStaysAndWhatWasTypedBehindItGoes) {
  name("Sea");
  typeAtOnce("whle\ncrab\n");
  settle();
  EXPECT_THAT(words(), IsEmpty());
  EXPECT_EQ(typed(WORD_FIELD), "whle");
  EXPECT_TRUE(reads(Editor::WARNING_INVALID_WORD));
  user.key(stage::keys::BACKSPACE);
  user.key(stage::keys::BACKSPACE);
  enterWord("ale");
  EXPECT_THAT(words(), ElementsAre("whale"));
  EXPECT_FALSE(reads(Editor::WARNING_INVALID_WORD));
}

TEST_F(TypingTest, AWordThatCannotBeLookedUpStays) {
  name("Sea");
  rule(WORDS, R"({"status":500})");
  enterWord("whale");
  EXPECT_TRUE(reads(PopupConsts::CS_VALIDATE_WORD_ERROR));
  steer("DELETE", "/rules");
  tap(OK);
  EXPECT_EQ(typed(WORD_FIELD), "whale");
  user.key(stage::keys::RETURN);
  settle();
  EXPECT_THAT(words(), ElementsAre("whale"));
}

TEST_F(TypingTest, WhatIsNoWordIsToldBeforeTheSchoolIsAsked) {
  name("Sea");
  enterWord("(crab)!");
  EXPECT_THAT(words(), ElementsAre("crab"));
  struct Case {
    const char* typed;
    const char* warning;
  };
  forgetCalls();
  for (const Case& each : {Case{"", Editor::WARNING_PLEASE_ENTER_A_WORD},
                           {"? !", Editor::WARNING_PLEASE_ENTER_A_WORD},
                           {"hot dog", Editor::WARNING_SPACES_NOT_ALLOWED},
                           {"c4t", Editor::WARNING_DIGITS_NOT_ALLOWED},
                           {"CRAB", Editor::WARNING_ALREADY_IN_LIST}}) {
    user.type(each.typed);
    tap(ADD);
    EXPECT_TRUE(reads(each.warning)) << each.typed;
    for (std::size_t i = 0; i < std::string(each.typed).size(); ++i) user.key(stage::keys::BACKSPACE);
  }
  EXPECT_TRUE(calls({WORDS}).empty());
}

TEST_F(TypingTest, ListAndScreenTakeAWordTogetherOrNotAtAll) {
  name("Sea");
  enterWord("whale");
  rule(WORDS, R"({"reply":"{\"exists\":true,\"word\":\"Whale\"}"})");
  enterWord("wale");
  EXPECT_THAT(words(), ElementsAre("whale"));
  EXPECT_EQ(typed(WORD_FIELD), "wale");
  EXPECT_TRUE(reads(Editor::WARNING_ALREADY_IN_LIST));
}

TEST_F(TypingTest, ThereIsRoomForTwentyFourWords) {
  name("Many");
  for (const char* word :
       {"cat",  "dog",  "sun",  "moon", "star", "tree", "fish", "bird", "ship", "sand", "rain", "snow",
        "wind", "hand", "foot", "nose", "book", "door", "milk", "cake", "ball", "game", "king", "ring"})
    typeAtOnce(std::string(word) + "\n");
  settle();
  ASSERT_EQ(words().size(), CSConsts::MAX_WORDS_PER_LIST);
  const auto place = [&](std::string_view word) { return user.find(word)->toStage({0, 0}); };
  EXPECT_EQ(place("tree").x, place("cat").x);
  EXPECT_EQ(place("fish").y, place("cat").y) << "six are below each other";
  enterWord("whale");
  EXPECT_TRUE(reads(Editor::WARNING_TOO_MANY_WORDS));
  enterWord("");
  EXPECT_EQ(typed(WORD_FIELD), "whale");
}

TEST_F(TypingTest, TheMonsterEatsAWordAndLeavesTheTypedOneAlone) {
  name("Sea");
  for (const char* word : {"whale", "crab", "shell"}) enterWord(word);
  user.type("fis");
  const stage::Point monster = middle(MONSTER);
  const stage::Point home = middle("crab");
  user.drag(home, {monster.x - 500, monster.y});
  user.wait(1000);
  EXPECT_EQ(middle("crab"), home);
  feedToMonster("crab");
  EXPECT_THAT(words(), ElementsAre("whale", "shell"));
  EXPECT_FALSE(sees("crab"));
  EXPECT_EQ(middle("shell"), home);
  EXPECT_EQ(typed(WORD_FIELD), "fis");
}

}  // namespace
}  // namespace customspelling
