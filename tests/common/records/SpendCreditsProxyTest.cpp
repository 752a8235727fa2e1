// What is paid leads to one play, whatever comes between.

#include "common/records/SpendCreditsProxy.h"

#include "common/records/RunningProxiesVO.h"
#include "common/records/requests/AtSchool.h"

namespace common {
namespace {

using F = QMFacade;

constexpr const char* PAYMENT = "POST /api/tablet/v1/spend";
constexpr int PRICE = 7;

class SpendCreditsProxyTest : public AtSchool {
 protected:
  class Game : public mvc::Mediator {
   public:
    explicit Game(int& plays) : Mediator("Game") {
      on(F::SPEND_CREDITS_SUCCESS, [&plays] { ++plays; });
    }
  };

  void play(mvc::Facade& game) {
    pass(1);
    game.registerMediator(stage::make<Game>(plays));
    game.sendNotification(F::SPEND_CREDITS, PRICE);
  }
  void awaitAnswers() {
    EXPECT_TRUE(await([] { return RunningProxiesVO::getInstance().proxies().empty(); }));
  }

  int plays = 0;
};

TEST_F(SpendCreditsProxyTest, APaymentWithoutAnAnswerIsMadeOnceOverSignOutAndTheEndOfTheApp) {
  for (const bool appEnds : {false, true}) {
    SCOPED_TRACE(appEnds ? "the app ends" : "sign-out");
    const int before = creditsAtSchool();
    rule(PAYMENT, R"("drop-after")");
    play(*core);
    EXPECT_TRUE(await([&] { return !network.busy(); }));
    appEnds ? restartApp() : signOut();
    steer("DELETE", "/rules");
    signIn();
    UserVO::getInstance().decrementCredits(before - PRICE);
    EXPECT_TRUE(SpendCreditsProxy::canPay(PRICE)) << "what is missing may have been paid for it";
    UserVO::getInstance().incrementCredits(before - PRICE);
    plays = 0;
    play(*core);
    awaitAnswers();
    EXPECT_EQ(plays, 1);
    EXPECT_EQ(creditsAtSchool(), before - PRICE);
    EXPECT_EQ(UserVO::getInstance().credits(), before - PRICE);
  }
}

TEST_F(SpendCreditsProxyTest, TheNextGameGetsThePlayThatTheFirstWasLeftFor) {
  const int credits = creditsAtSchool();
  const auto other = mvc::Facade::getInstance<F>("OtherCore");
  const auto launcher = mvc::Facade::getInstance<F>("LauncherCore");
  const auto payAndLeave = [&] {
    rule(PAYMENT, R"({"delay":200})");
    play(*core);
    for (const auto& proxy : RunningProxiesVO::getInstance().proxies()) proxy->moveTo(*launcher);
  };
  for (const bool waits : {true, false}) {
    SCOPED_TRACE(waits ? "under way" : "paid");
    const int before = creditsAtSchool();
    plays = 0;
    payAndLeave();
    if (!waits) awaitAnswers();
    EXPECT_EQ(plays, 0);
    EXPECT_TRUE(SpendCreditsProxy::isAgreed(PRICE));
    play(*other);
    awaitAnswers();
    EXPECT_EQ(plays, 1);
    EXPECT_FALSE(SpendCreditsProxy::isAgreed(PRICE));
    EXPECT_EQ(creditsAtSchool(), before - PRICE);
    EXPECT_EQ(UserVO::getInstance().credits(), before - PRICE);
  }
  EXPECT_EQ(creditsAtSchool(), credits - 2 * PRICE);
  mvc::Facade::removeCore("OtherCore");
  mvc::Facade::removeCore("LauncherCore");
}

TEST_F(SpendCreditsProxyTest, WhoCannotPayIsToldSo) {
  UserVO::getInstance().decrementCredits(UserVO::getInstance().credits() - PRICE + 1);
  EXPECT_FALSE(SpendCreditsProxy::canPay(PRICE));
  rule(PAYMENT, R"("refused")");
  play(*core);
  awaitAnswers();
  EXPECT_EQ(plays, 0);
  EXPECT_FALSE(SpendCreditsProxy::canPay(PRICE)) << "the school has said no";
}

}  // namespace
}  // namespace common
