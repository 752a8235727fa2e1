/*
 * Checks how the monitor turns probes of the server into an online or offline status. Rules make
 * the server refuse or hang, the test clock drives polls and timeouts, and the listeners record
 * each event with the status at that moment. Real replies need real waiting, so tests let the
 * clock run first and then wait for the network to settle.
 */
#include "common/records/requests/AtSchool.h"
#include "common/tools/QMURLMonitor.h"

namespace common {
namespace {

class QMURLMonitorTest : public AtSchool {
 protected:
  QMURLMonitorTest() {
    // The status is read inside the listener, so a status that changes only after its event would
    // show up as wrong.
    for (const char* event : {QMURLMonitor::STATUS_CHANGE, QMURLMonitor::INITIAL_SETUP_COMPLETE,
                              QMURLMonitor::INITIAL_SETUP_TIMEOUT})
      monitor->addEventListener(event, core.get(), [this, event] {
        heard.push_back(std::string(event) + " " + (monitor->isStatusOnline() ? "online" : "offline"));
      });
  }
  // Lets the time pass, and then all probes end.
  void passAndSettle(double milliseconds) {
    pass(milliseconds);
    EXPECT_TRUE(await([&] { return !network.busy(); }));
  }

  std::vector<std::string> heard;
  stage::Ref<QMURLMonitor> monitor = stage::make<QMURLMonitor>(QMRequestConsts::QM_URL_MONITOR_TEST());
};

TEST_F(QMURLMonitorTest, RefusalsAtTheStartTakeTheirTimeAndAreNotTheEnd) {
  rule("GET /assets", R"({"status":404})");
  monitor->startInitialSetup();
  passAndSettle(0);
  // The first probe ran at once, so this loop brings the refusals to exactly MAX_INITIAL_TIMEOUTS.
  // Even then the status is unset; it takes one more period to become offline.
  for (int probe = 1; probe < QMURLMonitor::MAX_INITIAL_TIMEOUTS; ++probe)
    passAndSettle(QMURLMonitor::REQUEST_TIMEOUT_DURATION);
  EXPECT_TRUE(monitor->isStatusUnset());
  passAndSettle(QMURLMonitor::REQUEST_TIMEOUT_DURATION);
  EXPECT_THAT(heard, testing::ElementsAre("QMURLMonitor.statusChange offline",
                                          "QMURLMonitor.initialSetupTimeout offline"));

  heard.clear();
  steer("DELETE", "/rules");
  // Polling goes on after the setup timed out, and the first good answer still completes the
  // setup.
  passAndSettle(QMURLMonitor::NEXT_POLL_TIMER_OFFLINE);
  EXPECT_THAT(heard, testing::ElementsAre("QMURLMonitor.statusChange online",
                                          "QMURLMonitor.initialSetupComplete online"));
}

TEST_F(QMURLMonitorTest, AServerThatDoesNotAnswerInTimeCountsAsOffline) {
  monitor->startInitialSetup();
  passAndSettle(0);
  rule("GET /assets", R"("hang")");
  heard.clear();
  monitor->deactivate();
  // The server hangs by now, so a probe during these ten periods would have turned the status
  // offline.
  pass(10 * QMURLMonitor::NEXT_POLL_TIMER_ONLINE);
  EXPECT_TRUE(monitor->isStatusOnline());
  monitor->reactivate();
  pass(QMURLMonitor::NEXT_POLL_TIMER_ONLINE);
  // One millisecond short of the timeout the hanging probe does not count yet.
  pass(QMURLMonitor::REQUEST_TIMEOUT_DURATION - 1);
  EXPECT_TRUE(monitor->isStatusOnline());
  pass(1);
  EXPECT_THAT(heard, testing::ElementsAre("QMURLMonitor.statusChange offline"));

  int answers = 0;
  monitor->addEventListener(QMURLMonitor::PROBED, core.get(), [&] { ++answers; });
  monitor->probeNow();
  pass(QMURLMonitor::REQUEST_TIMEOUT_DURATION);
  EXPECT_EQ(answers, 1) << "whoever presses Retry soon knows";
  // Without the rule the hanging probes get their answer. No time passes, so no later poll is
  // needed to bring the status back.
  steer("DELETE", "/rules");
  passAndSettle(0);
  EXPECT_TRUE(monitor->isStatusOnline()) << "though the answer is late";
}

TEST_F(QMURLMonitorTest, ALateAnswerCountsAtTheStartToo) {
  rule("GET /assets", R"("hang")");
  monitor->startInitialSetup();
  // Two timeouts are too few to end the initial setup, so the late answer meets a status that is
  // still unset.
  pass(2 * QMURLMonitor::REQUEST_TIMEOUT_DURATION);
  EXPECT_TRUE(monitor->isStatusUnset());
  steer("DELETE", "/rules");
  passAndSettle(0);
  EXPECT_TRUE(monitor->isStatusOnline());
}

}  // namespace
}  // namespace common
