/*
 * Drives three shared records, reached through getInstance(), and checks what they keep and what
 * they refuse: the user's credits and details, the message for a file that failed, and the awards
 * and achievements. The records hold state between calls, so the order of the lines within a test
 * matters.
 */
#include "common/Running.h"
#include "common/records/AccomplishmentVO.h"
#include "common/records/ErrorVO.h"
#include "common/records/UserVO.h"

namespace common {
namespace {

class RecordsTest : public Running {};

TEST_F(RecordsTest, CreditsAreSetOnceAndThenOnlyChange) {
  UserVO& user = UserVO::getInstance();
  // Before the first setCredits the count stands at -1, and adding 5 leaves it there instead of
  // giving 4.
  user.incrementCredits(5);
  EXPECT_EQ(user.credits(), -1);
  user.setCredits(50);
  // The second set has no effect: 50 + 10 - 15 = 45, where 60 would lead to 55.
  user.setCredits(60);
  user.incrementCredits(10);
  user.decrementCredits(15);
  EXPECT_EQ(user.credits(), 45);
  EXPECT_EQ(reports.size(), 2);

  user.populateVO(7, "Ada", "en", 3);
  // Without resetVO in between, a second user does not replace the first.
  user.populateVO(8, "Ben", "en", 3);
  EXPECT_EQ(user.getSession().get("userId").text(), "7");
  user.resetVO();
  user.populateVO(8, "Ben", "en", 3);
  EXPECT_EQ(user.shortName(), "Ben");
  EXPECT_EQ(user.credits(), -1);
}

TEST_F(RecordsTest, NamesOfFailedFilesAreShort) {
  const std::pair<const char*, const char*> cases[] = {
      {"", ""},
      {" \n", ""},
      {"en/mp3/cat.mp3", "en/mp3/cat.mp3"},
      {"support2/en/mp3/elephant.mp3", "elephant.mp3"},
      {"support2/en/mp3/hippopotamuses2.mp3", "hippopotamuses2..."},
  };
  // The 14 characters of "en/mp3/cat.mp3" stay whole; longer addresses lose their folders, and a
  // name of 19 characters is cut to 15 plus dots.
  for (const auto& [address, name] : cases) {
    ErrorVO::getInstance().setShortErrorURL(address);
    const std::string message = std::string("Could not load: \n \n") + name;
    EXPECT_EQ(ErrorVO::getInstance().missingFilePopupMsg(), message);
    EXPECT_TRUE(ErrorVO::getInstance().isFilePopup(message));
  }
}

TEST_F(RecordsTest, AwardsAreShownOneByOne) {
  AccomplishmentVO& record = AccomplishmentVO::getInstance();
  record.addAwardObj(AccomplishmentVO::AWARD_GIFTED_SHOP_ITEM, "mystery_item");
  // An unknown kind of award yields no message: after the gift comes the one for credits.
  record.addAwardObj("awardCake", "1");
  record.addAwardObj(AccomplishmentVO::AWARD_CREDITS, "5");
  EXPECT_EQ(record.getCurAwardPopupMsg(), "You have received the\na mystery item!");
  record.spliceUsedAward();
  EXPECT_EQ(record.getCurAwardPopupMsg(), "You have earned 5 credits!");
  record.clearVO();
  EXPECT_FALSE(record.hasAwardsRemaining());
}

TEST_F(RecordsTest, WhatWasAchievedIsSentOnce) {
  AccomplishmentVO& record = AccomplishmentVO::getInstance();
  EXPECT_TRUE(record.getAccomplishmentsAr().isNone());
  record.addAccomplishment(AccomplishmentVO::MSTONE, "minigame_1");
  // Taken before clearVO, this value must keep its content afterwards.
  const stage::Value sent = record.getAccomplishmentsAr();
  record.clearVO();
  EXPECT_EQ(stage::json::write(sent), R"([{"milestone":"minigame_1"}])");
  EXPECT_TRUE(record.getAccomplishmentsAr().isNone());
}

}  // namespace
}  // namespace common
