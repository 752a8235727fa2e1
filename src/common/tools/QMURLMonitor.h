#pragma once

#include "stage/net/Transfer.h"
#include "stage/time/Timer.h"

namespace common {

// Tells whether the app is online, by fetching one small file again and again. An answer that comes too late
// for its probe still brings the connection back, so that a slow line is one.
class QMURLMonitor : public stage::EventDispatcher {
 public:
  static constexpr const char* STATUS_CHANGE = "QMURLMonitor.statusChange";
  // The first probes have all failed. The monitor goes on, and may still find the connection.
  static constexpr const char* INITIAL_SETUP_TIMEOUT = "QMURLMonitor.initialSetupTimeout";
  // The first success; after the change of the status.
  static constexpr const char* INITIAL_SETUP_COMPLETE = "QMURLMonitor.initialSetupComplete";
  // Something is known again: an answer has come, or the device is offline.
  static constexpr const char* PROBED = "QMURLMonitor.probed";

  static constexpr const char* STATUS_UNSET = "unset";
  static constexpr const char* STATUS_OFFLINE = "offline";
  static constexpr const char* STATUS_ONLINE = "online";

  // So many probes get no answer at the start before the app counts as offline; later one is enough.
  static constexpr int MAX_INITIAL_TIMEOUTS = 4;
  // In ms, as all times here.
  static constexpr double REQUEST_TIMEOUT_DURATION = 4000;
  // From the end of one probe to the next
  static constexpr double NEXT_POLL_TIMER_ONLINE = 10000;
  static constexpr double NEXT_POLL_TIMER_OFFLINE = 5000;

  explicit QMURLMonitor(std::string url);

  // The status is unset until it has ended.
  void startInitialSetup() { startNextRequest(); }
  // Doesn't wait for the next turn: for someone who has just seen a call fail.
  void probeNow() {
    if (!probing_) startNextRequest();
  }
  void deactivate() { timer_->stop(); }
  // The wait begins anew.
  void reactivate() { timer_->start(); }

  bool isStatusUnset() const { return currentStatus_ == STATUS_UNSET; }
  bool isStatusOnline() const { return currentStatus_ == STATUS_ONLINE; }
  bool isStatusOffline() const { return currentStatus_ == STATUS_OFFLINE; }

 private:
  // Beside those that have not been answered yet.
  void startNextRequest();
  void onTimer();
  void onSuccess();
  void onError();
  void onFailure();
  void wait(double milliseconds);
  void setStatus(const char* status);

  std::string url_;
  // The newest is the last.
  std::vector<stage::Ref<stage::Transfer>> probes_;
  // The limit of the newest probe, else the wait for the next one.
  stage::Ref<stage::Timer> timer_;
  bool probing_ = false;
  std::string currentStatus_ = STATUS_UNSET;
  int initialTimeoutsCount_ = 0;
  bool initialSetupComplete_ = false;
};

}  // namespace common
