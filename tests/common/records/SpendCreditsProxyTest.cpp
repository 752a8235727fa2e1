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
      // Counts into the fixture's own number through a reference, so several games can add to the
      // same count.
      on(F::SPEND_CREDITS_SUCCESS, [&plays] { ++plays; });
    }
  };

  void play(mvc::Facade& game) {
    pass(1);
    game.registerMediator(stage::make<Game>(plays));
    game.sendNotification(F::SPEND_CREDITS, PRICE);
  }
  void awaitAnswers() {
    // A payment stays among the running proxies until it is settled, so an empty list means that
    // no answer is awaited.
    EXPECT_TRUE(await([] { return RunningProxiesVO::getInstance().proxies().empty(); }));
  }

  int plays = 0;
};

TEST_F(SpendCreditsProxyTest, APaymentWithoutAnAnswerIsMadeOnceOverSignOutAndTheEndOfTheApp) {
  for (const bool appEnds : {false, true}) {
    SCOPED_TRACE(appEnds ? "the app ends" : "sign-out");
    // Read anew in each round, because the round before has spent credits.
    const int before = creditsAtSchool();
    // The school takes the payment but its answer is lost, so the app cannot know whether it was
    // made.
    rule(PAYMENT, R"("drop-after")");
    play(*core);
    EXPECT_TRUE(await([&] { return !network.busy(); }));
    appEnds ? restartApp() : signOut();
    steer("DELETE", "/rules");
    signIn();
    // If the school has already taken the 7, this leaves nothing, yet the game must remain payable
    // because the earlier payment may count for it.
    UserVO::getInstance().decrementCredits(before - PRICE);
    EXPECT_TRUE(SpendCreditsProxy::canPay(*core, PRICE)) << "what is missing may have been paid for it";
    UserVO::getInstance().incrementCredits(before - PRICE);
    plays = 0;
    play(*core);
    awaitAnswers();
    // Two attempts lead to one play and cost 7 in all, not 14.
    EXPECT_EQ(plays, 1);
    EXPECT_EQ(creditsAtSchool(), before - PRICE);
    EXPECT_EQ(UserVO::getInstance().credits(), before - PRICE);
  }
}

// Another game of the same price pays for itself meanwhile.
TEST_F(SpendCreditsProxyTest, APaymentWaitsForTheGameThatWasLeft) {
  const auto other = mvc::Facade::getInstance<F>("OtherCore");
  const auto launcher = mvc::Facade::getInstance<F>("LauncherCore");
  // Enough for the three cases, which take 2 * 7 credits each, 42 together.
  steer("POST", "/student/mia", R"({"credits":100})");
  const auto leave = [&] {
    // Moves the running payments to another core, as when the player goes from the game back to
    // the launcher.
    for (const auto& proxy : RunningProxiesVO::getInstance().proxies()) proxy->moveTo(*launcher);
  };
  const auto signInAnew = [&] {
    EXPECT_TRUE(await([&] { return !network.busy(); }));
    signOut();
    steer("DELETE", "/rules");
    signIn();
  };
  struct Case {
    const char* name;
    const char* deed;
    std::function<void()> then;
  };
  // The first payment is left in three states: waiting for its answer, answered after the move, or
  // with its answer lost before a new sign-in.
  for (const auto& [name, deed, then] : {Case{"under way", R"({"delay":200})", leave},
                                         Case{"paid", R"({"delay":200})", [&] { leave(), awaitAnswers(); }},
                                         Case{"not answered", R"("drop-after")", signInAnew}}) {
    SCOPED_TRACE(name);
    signInAnew();
    const int before = creditsAtSchool();
    rule(PAYMENT, deed);
    play(*core);
    then();
    // A payment whose game was left must not start a play by itself.
    EXPECT_EQ(plays, 0);
    // The order matters. The other game comes first and pays its own 7, so with the first payment
    // 14 are gone. The game in core then uses the payment that waited for it, and the total stays
    // at 14.
    for (mvc::Facade* game :
         {static_cast<mvc::Facade*>(other.get()), static_cast<mvc::Facade*>(core.get())}) {
      plays = 0;
      play(*game);
      awaitAnswers();
      EXPECT_EQ(plays, 1);
      EXPECT_EQ(creditsAtSchool(), before - 2 * PRICE);
      EXPECT_EQ(UserVO::getInstance().credits(), before - 2 * PRICE);
      // Both games count into plays, so the one that is done must not hear the next success.
      game->removeMediator("Game");
    }
    plays = 0;
  }
  mvc::Facade::removeCore("OtherCore");
  mvc::Facade::removeCore("LauncherCore");
}

TEST_F(SpendCreditsProxyTest, WhoCannotPayIsToldSo) {
  // Leaves PRICE - 1, which is 6 credits, one too few.
  UserVO::getInstance().decrementCredits(UserVO::getInstance().credits() - PRICE + 1);
  EXPECT_FALSE(SpendCreditsProxy::canPay(*core, PRICE));
  rule(PAYMENT, R"("refused")");
  play(*core);
  awaitAnswers();
  EXPECT_EQ(plays, 0);
  // A refusal settles the matter, unlike a lost answer, which leaves the payment open.
  EXPECT_FALSE(SpendCreditsProxy::canPay(*core, PRICE)) << "the school has said no";
}

}  // namespace
}  // namespace common
