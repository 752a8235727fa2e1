#include "customspelling/ListMaker.h"
#include "customspelling/view/tutorial/CSTutorialManager.h"

namespace customspelling {
namespace {

using common::PopupConsts;
using testing::Contains;
using testing::ElementsAre;
using testing::Not;

constexpr const char* GAME = "Word Finder";

class MenuTest : public ListMaker {
 protected:
  MenuTest() {
    enter();
    tap("CSTutorialManager.CloseBtn");
    makeList("Sea", {"whale", "crab", "shell"});
    makeList("Pets", {"cat", "dog", "bird"});
  }
  void send(const char* notification, const stage::Value& body = {}) {
    mvc::Facade::core(F::FACADE_KEY)->sendNotification(notification, body);
  }
};

TEST_F(MenuTest, TheNewestListIsOnShowAndAnotherIsChosenByATap) {
  EXPECT_THAT(words(), ElementsAre("cat", "dog", "bird"));
  forgetCalls();
  tap("Pets");
  EXPECT_TRUE(calls({"GET /cs_api/spelling_lists/"}).empty());
  tap("Sea");
  EXPECT_THAT(words(), ElementsAre("whale", "crab", "shell"));
  tap(EDIT);
  tap(LEAVE);
  EXPECT_THAT(words(), ElementsAre("whale", "crab", "shell"));
}

TEST_F(MenuTest, WhoTapsTwiceToLeaveTheEditorStaysInTheMenu) {
  tap(EDIT);
  // Of both back buttons, the upper edge of the one and the lower edge of the other.
  const stage::Point edge{85, 62};
  user.click(edge);
  user.wait(200);
  user.click(edge);
  settle();
  EXPECT_THAT(asked, Not(Contains(F::EXIT_MODULE)));
}

TEST_F(MenuTest, WhileAListIsOnItsWayNothingIsPlayed) {
  touch("Sea");
  for (const char* button : {GAME, RESULTS, EDIT}) touch(button);
  EXPECT_THAT(asked, Not(Contains(F::LAUNCH_CUSTOM_SPELLING_GAME)));
  settle();
  ASSERT_TRUE(sees(BACK));
  tap(GAME);
  EXPECT_THAT(asked, Contains(F::LAUNCH_CUSTOM_SPELLING_GAME));
}

TEST_F(MenuTest, AListThatComesLateLeavesTheNewOneAlone) {
  touch("Sea");
  touch(CREATE);
  settle();
  name("Food");
  enterWord("milk");
  EXPECT_TRUE(records().currentListObj->isNewList());
  EXPECT_THAT(words(), ElementsAre("milk"));
}

TEST_F(MenuTest, OnlyTheNewestWishCounts) {
  const std::string sea = records().listMenuObjsVec.at(1).id();
  const std::string pets = records().listMenuObjsVec.at(0).id();
  for (const std::string& id : {sea, pets, sea}) send(F::LOAD_LIST_INFO, id);
  settle();
  EXPECT_EQ(records().currentListObj->name(), "Sea");
}

TEST_F(MenuTest, ADeletedListLeavesTheNewWordsAlone) {
  tap(EDIT);
  tap(DELETE);
  touch(YES);
  touch(CANCEL);
  send(F::LOAD_MAIN_MENU);
  touch(CREATE);
  settle();
  name("Food");
  enterWord("milk");
  EXPECT_THAT(words(), ElementsAre("milk"));
}

TEST_F(MenuTest, EachPopupOpensOnce) {
  tap(EDIT);
  send(F::SHOW_EDIT_LIST_NAME_POPUP);
  const auto* first = module->popupManager()->csEditListNamePopup();
  send(F::SHOW_EDIT_LIST_NAME_POPUP);
  EXPECT_EQ(module->popupManager()->csEditListNamePopup(), first);
  asked.clear();
  tap(NAME_CLOSE);
  EXPECT_FALSE(module->popupManager()->csEditListNamePopup());
  EXPECT_THAT(asked, ElementsAre(F::KEYBOARD_HIDE));
  asked.clear();
  tap(RENAME);
  EXPECT_THAT(asked, ElementsAre(F::KEYBOARD_HIDE)) << "the keyboard would lie over the popup";
  EXPECT_TRUE(sees(NAME_FIELD));
  send(F::LOAD_MAIN_MENU);
  EXPECT_FALSE(module->popupManager()->csEditListNamePopup());
}

TEST_F(MenuTest, WhoHasListsLeavesTheTutorialForGood) {
  tap(HELP);
  tap("CSTutorialManager.RepeatBtn");
  tap("CSTutorialManager.CloseBtn");
  EXPECT_FALSE(sees("CSTutorialManager.RepeatBtn"));
  tap(RESULTS);
  tap("CSResultsView.ShareBtn");
  EXPECT_TRUE(reads(PopupConsts::CS_NO_SCORES_ALERT));
}

TEST_F(MenuTest, WhoPressesAButtonInThePicturesGoesOn) {
  tap(HELP);
  tap("CSTutorialManager.RepeatBtn");
  for (int slide = 1; slide <= CSTutorialManager::NUM_CONTENT_SLIDES; ++slide)
    tap("CSTutorialManager.TutorialSlide");
  EXPECT_TRUE(sees("CSTutorialManager.FinishBtn"));
}

}  // namespace
}  // namespace customspelling
