#pragma once

#include "common/tools/QMURLMonitor.h"
#include "common/tools/Singleton.h"

namespace common {

// Whether the app is connected: what every proxy asks before it sends, and what switches the screens between
// online and offline.
class NetworkStatusVO : public Singleton<NetworkStatusVO>, public stage::EventDispatcher {
 public:
  // After the first of the next ones
  static constexpr const char* URL_MONITOR_INITIAL_SETUP_COMPLETE =
      "NetworkStatusVO.urlMonitorInitialSetupComplete";
  static constexpr const char* URL_MONITOR_CHANGED_TO_ONLINE = "NetworkStatusVO.urlMonitorChangedToOnline";
  static constexpr const char* URL_MONITOR_CHANGED_TO_OFFLINE = "NetworkStatusVO.urlMonitorChangedToOffline";
  // No connection since the start. INITIAL_SETUP_COMPLETE may still follow.
  static constexpr const char* URL_MONITOR_TIMEOUT = "NetworkStatusVO.urlMonitorTimeout";

  explicit NetworkStatusVO(Token) {}

  // Once, at the start of the app.
  void setupURLMonitor();
  // None before.
  QMURLMonitor* qmUrlMonitor() const { return qmUrlMonitor_; }
  bool isStatusUnset() const { return !qmUrlMonitor_ || qmUrlMonitor_->isStatusUnset(); }

  bool isConnectedToInternet() const;

 private:
  void onStatusChange();

  stage::Ref<QMURLMonitor> qmUrlMonitor_;
};

}  // namespace common
