#include "common/AccomplishmentListener.h"
#include "common/ModuleInLauncher.h"
#include "common/frame/ModuleTable.h"
#include "common/records/AccomplishmentVO.h"
#include "common/tools/consts/AccomplishmentConsts.h"
#include "common/tools/consts/PopupConsts.h"
#include "prizewheel/Chance.h"
#include "prizewheel/PrizeWheelModule.h"
#include "prizewheel/PrizeWheelModuleFacade.h"
#include "prizewheel/PrizeWheelView.h"
#include "stage/drawing/PixelBuffer.h"

namespace prizewheel {
namespace {

using common::PopupConsts;
using testing::Contains;
using testing::ElementsAre;
using testing::IsEmpty;
using testing::Not;
using C = common::AccomplishmentConsts;
using F = PrizeWheelModuleFacade;
using P = common::PipeAwareModuleConsts;

constexpr const char* CONTINUE = "ContinueBtnName";
constexpr const char* QUESTION = PopupConsts::PRIZE_WHEEL_PRIZE_MINI_GAME_PLAY_QUERY;
constexpr double UNTIL_IT_STANDS = 10'100;

// Nobody is signed in, so nothing has to be saved.
class PrizeWheelModuleTest : public common::ModuleInLauncher<PrizeWheelModule, PrizeWheelModuleFacade> {
 protected:
  PrizeWheelModuleTest() { core().registerMediator(stage::make<common::AccomplishmentListener>(won)); }

  void offerMinigames() { common::ModuleTable::getInstance().add({.lobbyName = "MinigameModule"}); }
  void start() { tell(P::S2M_PRIZE_WHEEL_MODULE_SEND_STARTUP_DATA); }
  void spin(int segment) {
    start();
    common::AccomplishmentVO::getInstance().clearVO();
    spinTo(user, runtime.stage(), segment);
    runtime.pass(UNTIL_IT_STANDS);
  }

  std::vector<std::string> won;
};

TEST_F(PrizeWheelModuleTest, TheFishPointsToThePrizeThatIsWon) {
  struct Segment {
    const char* milestone;
    std::uint32_t colour;
  };
  constexpr Segment CHEST{C::MS_PRIZE_WHEEL_TREASURE_CHEST, 0xFFF6B042};
  constexpr Segment FIVE{C::MS_PRIZE_WHEEL_5_CREDITS, 0xFFFFF6E3};
  constexpr Segment TEN{C::MS_PRIZE_WHEEL_10_CREDITS, 0xFF7DBB4C};
  constexpr Segment FIFTY{C::MS_PRIZE_WHEEL_50_CREDITS, 0xFFF2765B};
  constexpr Segment ITEM{C::MS_PRIZE_WHEEL_MYSTERY_ITEM, 0xFFA77BD0};
  constexpr Segment GAME{"", 0xFF2B6CB0};
  offerMinigames();
  int segment = 0;
  for (const Segment& expected :
       {CHEST, FIVE, TEN, GAME, FIVE, ITEM, FIVE, FIFTY, FIVE, GAME, TEN, FIVE, TEN, GAME, FIFTY, FIVE}) {
    SCOPED_TRACE(++segment);
    won.clear();
    messages.clear();
    spin(segment);
    // Below the fish, between the hub and the segment's picture.
    EXPECT_EQ(runtime.picture()->pixel(684, 344), expected.colour);
    if (*expected.milestone)
      EXPECT_THAT(won, ElementsAre("prizewheel prizeWheel [{\"milestone\":\"" +
                                   std::string(expected.milestone) + "\"}]"));
    else
      EXPECT_THAT(won, IsEmpty());
    EXPECT_EQ(messages.back() == P::M2S_SHOW_QUERY_POPUP, !*expected.milestone);
  }
}

TEST_F(PrizeWheelModuleTest, WithoutMinigamesNobodyWinsOne) {
  spin(4);
  EXPECT_THAT(won, testing::SizeIs(1));
  EXPECT_THAT(messages, Not(Contains(P::M2S_SHOW_QUERY_POPUP)));
}

TEST_F(PrizeWheelModuleTest, ItIsSpunOnceAndThenLeft) {
  start();
  user.click(SPIN);
  EXPECT_EQ(user.find(SPIN), nullptr);
  tell(P::S2M_DEACTIVATE_MODULE);
  tell(P::S2M_REACTIVATE_MODULE);
  runtime.pass(UNTIL_IT_STANDS);
  EXPECT_EQ(user.find(SPIN), nullptr);
  user.click(CONTINUE);
  EXPECT_EQ(messages.back(), P::M2S_EXIT_PRIZE_WHEEL_MODULE);
}

TEST_F(PrizeWheelModuleTest, WhoLeavesTheTurningWheelWinsNothing) {
  start();
  spinTo(user, runtime.stage(), 8);
  runtime.pass(5000);
  tell(P::S2M_CLEAR_CUR_MODULE_DATA);
  runtime.pass(UNTIL_IT_STANDS);
  EXPECT_THAT(won, IsEmpty());
}

TEST_F(PrizeWheelModuleTest, TheNewsOfAnAwardComeAMomentLaterOrWhenTheStudentLeaves) {
  constexpr const char* NEWS = P::M2S_SHOW_AWARD_SUCCESS_POPUP;
  using common::AccomplishmentVO;
  spin(6);
  AccomplishmentVO::getInstance().addAwardObj(AccomplishmentVO::AWARD_GIFTED_SHOP_ITEM, "Cardboard robot");
  messages.clear();
  core().sendNotification(F::SHOW_AWARD_SUCCESS_POPUP);
  runtime.pass(2000);
  EXPECT_THAT(messages, IsEmpty()) << "they would cover the prize";
  runtime.pass(1000);
  EXPECT_THAT(messages, ElementsAre(NEWS));
  core().sendNotification(F::SHOW_AWARD_SUCCESS_POPUP);
  runtime.pass(1000);
  tell(P::S2M_CLEAR_CUR_MODULE_DATA);
  EXPECT_THAT(messages, ElementsAre(NEWS, NEWS));
}

TEST_F(PrizeWheelModuleTest, NobodyHearsOfAnAwardAfterTheSignOut) {
  spin(6);
  core().sendNotification(F::SHOW_AWARD_SUCCESS_POPUP);
  messages.clear();
  common::AccomplishmentVO::getInstance().clearVO();
  tell(P::S2M_CLEAR_CUR_MODULE_DATA);
  EXPECT_THAT(messages, IsEmpty());
}

TEST_F(PrizeWheelModuleTest, AMinigameIsPlayedOrLeft) {
  struct Answer {
    const char* answer;
    const char* text;
    const char* leadsTo;
  };
  offerMinigames();
  for (const Answer& each : {Answer{P::S2M_POPUP_YES_CLICK, "Another question", ""},
                             {P::S2M_POPUP_YES_CLICK, QUESTION, P::M2S_LOAD_MINIGAME_MODULE},
                             {P::S2M_POPUP_NO_CLICK, QUESTION, P::M2S_EXIT_PRIZE_WHEEL_MODULE}}) {
    spin(4);
    EXPECT_EQ(lastBody.text(), QUESTION);
    messages.clear();
    tell(each.answer, each.text);
    EXPECT_EQ(messages.empty() ? "" : messages.back(), each.leadsTo);
  }
}

// They come late on a slow line, and are answered while the wheel waits.
TEST_F(PrizeWheelModuleTest, TheNewsOfEarlierAwardsDoNotCloseTheWheel) {
  start();
  messages.clear();
  core().sendNotification(F::SHOW_AWARD_SUCCESS_POPUP);
  tell(P::S2M_POPUP_OK_CLICK_LAST_AWARD);
  EXPECT_THAT(messages, IsEmpty());
  spin(1);
  core().sendNotification(F::SHOW_AWARD_SUCCESS_POPUP);
  tell(P::S2M_POPUP_OK_CLICK_LAST_AWARD);
  EXPECT_EQ(messages.back(), P::M2S_EXIT_PRIZE_WHEEL_MODULE);
}

TEST_F(PrizeWheelModuleTest, APrizeThatCannotBeSavedIsLeftForAnotherTime) {
  spin(1);
  tell(P::S2M_POPUP_OK_CLICK, PopupConsts::ACCOMPLISHMENT_DATA_SEND_ERROR);
  EXPECT_EQ(messages.back(), P::M2S_EXIT_PRIZE_WHEEL_MODULE);
}

TEST_F(PrizeWheelModuleTest, EverySpokeThatPassesSlowlyFlicksTheFishOnce) {
  std::vector<double> hits;
  module->addEventListener(WheelComponent::SPOKE_HIT, {module.get(), [&](stage::Event& event) {
                                                         const auto* wheel =
                                                             dynamic_cast<WheelComponent*>(event.target());
                                                         hits.push_back(wheel->rotation());
                                                       }});
  spin(16);
  // At the end it moves by less than two degrees a frame.
  ASSERT_GE(hits.size(), 6u);
  for (int i = 0; i < 6; ++i) {
    const double spoke = -12.5 - 22.5 * i;
    EXPECT_NEAR(hits[hits.size() - 1 - i], spoke, 2) << i;
  }
}

}  // namespace
}  // namespace prizewheel
