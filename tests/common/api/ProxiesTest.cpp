// Every proxy against every way in which a server can fail it.

#include "common/api/AtSchool.h"
#include "common/api/SaveUserDataRequest.h"
#include "common/consts/PopupConsts.h"
#include "common/core/QMProxy.h"
#include "common/events/AccomplishmentEvent.h"
#include "common/events/EventBody.h"
#include "common/specialmodel/RunningProxiesVO.h"

namespace common {
namespace {

using F = QMFacade;
using P = PopupConsts;

// Data may hold any word.
constexpr const char* GAME = R"({"Error":"user_login_required"})";

// What the student would see, and what the rest of the app hears.
class Witness : public mvc::Mediator {
 public:
  Witness() : Mediator("Witness") {}

  std::vector<std::string> listNotificationInterests() const override {
    return {F::SHOW_NO_CONNECTION_POPUP, F::SHOW_ERROR_POPUP,    F::SPEND_CREDITS_SUCCESS,
            F::RECEIVED_USER_DATA,       F::EXERCISE_SEND_REPORT_SUCCESS};
  }
  void handleNotification(const mvc::Notification& notification) override {
    if (notification.name == F::SHOW_ERROR_POPUP)
      heard.errors.push_back(notification.body.text());
    else if (notification.name == F::SHOW_NO_CONNECTION_POPUP)
      ++heard.offersOfRetry;
    else
      heard.successes.push_back(notification.name);
  }

  struct {
    std::vector<std::string> errors;
    std::vector<std::string> successes;
    int offersOfRetry = 0;
  } heard;
};

struct Conversation {
  const char* name;
  const char* call;
  void (*start)(F& core);
  const char* errorText;
  // None when the call is only made.
  const char* success;
  // What it earns or costs, once.
  int credits;
};

const Conversation CONVERSATIONS[] = {
    {"spending credits", "POST /api/tablet/v1/spend", [](F& core) { core.sendNotification(F::SPEND_CREDITS, 7); },
     P::SPEND_CREDITS_ERROR, F::SPEND_CREDITS_SUCCESS, -7},
    {"saving user data", "POST /api/tablet/v1/user_data_store",
     [](F& core) {
       core.sendNotification(F::SAVE_USER_DATA, stage::Record{{"key", "penpen"}, {"data", GAME}});
     },
     P::SAVE_USER_DATA_ERROR, nullptr, 0},
    {"reading user data", "GET /api/tablet/v1/user_data_store",
     [](F& core) { core.sendNotification(F::REQUEST_USER_DATA, "penpen"); }, P::REQUEST_USER_DATA_ERROR,
     F::RECEIVED_USER_DATA, 0},
    {"sending a result", "POST /api/tablet/v1/accomplishments.json",
     [](F& core) {
       const stage::Value results = stage::Record{{"correct", 8}, {"out_of", 10}, {"time", 60}, {"report", ""}};
       const AccomplishmentEvent event("501101", stage::List{stage::Record{{"exercise_results", results}}}, 42, "exercise");
       core.sendNotification(F::SEND_ACCOMPLISHMENT_DATA, EventBody::of(event));
     },
     P::ACCOMPLISHMENT_DATA_SEND_ERROR, F::EXERCISE_SEND_REPORT_SUCCESS, 10},
};

struct Trouble {
  enum Outcome { WELL, HELD, FAILED, LAPSED };

  const char* deed;
  Outcome outcome;
};

const Trouble TROUBLES[] = {
    {R"({"delay":150})", Trouble::WELL},
    {R"("hang")", Trouble::HELD},
    {R"("drop")", Trouble::HELD},
    {R"("drop-after")", Trouble::HELD},
    {R"({"cut":0.5})", Trouble::HELD},
    {R"({"status":500,"body":"html"})", Trouble::FAILED},
    {R"({"page":"html"})", Trouble::FAILED},
    {R"("refused")", Trouble::FAILED},
    {R"({"status":401})", Trouble::LAPSED},
    {R"("lapsed")", Trouble::LAPSED},
};

class ProxiesTest : public AtSchool {
 protected:
  ProxiesTest() { core->registerMediator(witness); }

  bool proxiesAreDone() const { return RunningProxiesVO::getInstance().proxies().empty(); }

  stage::Ref<Witness> witness = stage::make<Witness>();
};

TEST_F(ProxiesTest, EveryCallEndsWellOrWithItsPopupAndCountsOnce) {
  for (const Conversation& conversation : CONVERSATIONS) {
    for (const Trouble& trouble : TROUBLES) {
      SCOPED_TRACE(std::string(conversation.name) + ", " + trouble.deed);
      steer("POST", "/reset");
      const int before = signIn().get("credits").toInteger();
      ask(stage::make<SaveUserDataRequest>("penpen", GAME));
      witness->heard = {};
      rule(conversation.call, trouble.deed, 0);
      conversation.start(*core);

      if (trouble.outcome == Trouble::HELD) {
        EXPECT_TRUE(await([&] { return witness->heard.offersOfRetry == 1; }));
        steer("DELETE", "/rules");
        core->sendNotification(F::RETRY_REQUEST);
      }
      EXPECT_TRUE(await([&] { return proxiesAreDone(); }));
      steer("DELETE", "/rules");

      const bool well = trouble.outcome <= Trouble::HELD;
      EXPECT_EQ(witness->heard.successes.size(), well && conversation.success ? 1 : 0);
      if (well)
        EXPECT_THAT(witness->heard.errors, testing::IsEmpty());
      else
        EXPECT_THAT(witness->heard.errors, testing::ElementsAre(trouble.outcome == Trouble::LAPSED ? P::UNAUTHORIZED_REQUEST_ERROR
                                                                                             : conversation.errorText));
      const int shown = UserVO::getInstance().credits();
      EXPECT_EQ(shown, before + (well ? conversation.credits : 0));
      EXPECT_EQ(signIn().get("credits").toInteger(), shown);
    }
  }
}

}  // namespace
}  // namespace common
