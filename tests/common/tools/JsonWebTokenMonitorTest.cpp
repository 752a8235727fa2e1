/*
 * Checks how long a token is kept and who hears of a failure. Each test goes through fetch() or
 * asks the shared monitor directly, while rules make the server refuse or garble its answers.
 */
#include "common/records/requests/AtSchool.h"
#include "common/tools/JsonWebTokenMonitor.h"

namespace common {
namespace {

class JsonWebTokenMonitorTest : public AtSchool {
 protected:
  // The token, or the status of the failure.
  std::string fetch() {
    std::string result;
    tokens.retrieveJsonWebToken(
        UserVO::getInstance().id(), {core.get(), [&](const std::string& token) { result = token; }},
        {core.get(), [&](const std::string&, int status) { result = std::to_string(status); }});
    EXPECT_TRUE(await([&] { return !result.empty(); }));
    return result;
  }

  JsonWebTokenMonitor& tokens = JsonWebTokenMonitor::getInstance();
};

TEST_F(JsonWebTokenMonitorTest, ATokenIsUsedAgainWhileItIsYoung) {
  const std::string token = fetch();
  // From here a new request would fail, so getting the same token shows that none was made.
  rule("GET /api/users/", R"({"status":401})");
  pass(JsonWebTokenMonitor::MAX_MS_SINCE_LAST_UPDATE - 1);
  EXPECT_EQ(fetch(), token);
  // At exactly the limit the token is already too old.
  pass(1);
  EXPECT_EQ(fetch(), "401");
}

TEST_F(JsonWebTokenMonitorTest, ATokenGrowsOldWhileTheDeviceSleeps) {
  fetch();
  rule("GET /api/users/", R"({"status":401})");
  // Only the wall clock moves here, so the age must be measured by it.
  clock.setWallTime(clock.wallTime() +
                    static_cast<std::int64_t>(JsonWebTokenMonitor::MAX_MS_SINCE_LAST_UPDATE));
  EXPECT_EQ(fetch(), "401");
}

TEST_F(JsonWebTokenMonitorTest, EveryCallerIsAnswered) {
  for (const char* deed : {R"({"page":"html"})", R"({"page":"empty"})", R"("refused")"}) {
    rule("GET /api/users/", deed);
    EXPECT_EQ(fetch(), "200") << deed;
    steer("DELETE", "/rules");
  }
}

TEST_F(JsonWebTokenMonitorTest, AfterASignOutNobodyGetsTheOldToken) {
  int answers = 0;
  const auto count = [&] { ++answers; };
  tokens.retrieveJsonWebToken(UserVO::getInstance().id(), {core.get(), count}, {core.get(), count});
  // The request is still under way, and neither of its callbacks may run afterwards.
  tokens.resetVO();
  EXPECT_TRUE(await([&] { return !network.busy(); }));
  EXPECT_EQ(answers, 0);
  // A status has three characters, so anything longer is a token.
  EXPECT_GT(fetch().size(), 3);
}

}  // namespace
}  // namespace common
