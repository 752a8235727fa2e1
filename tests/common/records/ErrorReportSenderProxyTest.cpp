#include "common/records/ErrorReportSenderProxy.h"
#include "common/records/StartSettings.h"
#include "common/records/requests/AtSchool.h"

namespace common {
namespace {

class ErrorReportSenderProxyTest : public AtSchool {
 protected:
  ErrorReportSenderProxyTest() { StartSettings::load(school->settings()); }

  void report(const stage::Value& extraParams = {}) {
    core->sendNotification(QMFacade::SEND_ERROR_REPORT, stage::Record{{"error", QMError("Broken").toValue()},
                                                                      {"extraParams", extraParams}});
    EXPECT_TRUE(await([&] { return !network.busy(); }));
  }
  stage::Value notices() { return steer("GET", "/notices"); }
};

TEST_F(ErrorReportSenderProxyTest, TenReportsGoOutAndThenNoneForSixHours) {
  const std::size_t before = notices().size();
  for (int count = 0; count < 12; ++count) report();
  EXPECT_EQ(notices().size(), before + 10);
  clock.advance(ErrorReportSenderProxy::TOTAL_MILLISECONDS_OF_BLOCKOUT);
  report();
  EXPECT_EQ(notices().size(), before + 10);
  clock.advance(1);
  report();
  EXPECT_EQ(notices().size(), before + 11);

  for (int count = 0; count < 12; ++count) report();
  EXPECT_EQ(notices().size(), before + 20);
  clock.setWallTime(clock.wallTime() - 24 * 60 * 60 * 1000);
  report();
  EXPECT_EQ(notices().size(), before + 21) << "a clock that is set back silences nothing";
}

TEST_F(ErrorReportSenderProxyTest, AReportCarriesTheTrailAndNoSecret) {
  for (int number = 0; number < 31; ++number)
    NotificationStackTraceVO::getInstance().addNotification("step " + std::to_string(number));
  const std::string token = AuthenticityTokenVO::getInstance().authenticityToken();
  report(stage::Record{{"fullURL", "http://x/?authenticity_token=" + token}, {"password", "otterhat"}});
  const stage::Value latest = notices().items().back();
  EXPECT_EQ(latest.get("params").get("_notification(000)"), stage::Value("step 30"));
  EXPECT_EQ(latest.get("params").get("_notification(029)"), stage::Value("step 1"));
  EXPECT_EQ(latest.get("context").get("userName"), stage::Value("Mia"));
  EXPECT_EQ(latest.get("environment").get("Current Server"), stage::Value(school->address()));
  EXPECT_EQ(steer("GET", "/leaks").size(), 0);

  UserVO::getInstance().resetVO();
  UserVO::getInstance().populateVO(8, "Tom", "en", 7);
  report();
  EXPECT_EQ(notices().items().back().get("context").get("userName"), stage::Value("Tom"));
}

}  // namespace
}  // namespace common
