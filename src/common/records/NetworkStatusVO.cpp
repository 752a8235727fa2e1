/*
 * Watches a test address through QMURLMonitor, passes its events on as events of its own, and
 * tells whether the app may use the network now. That answer combines the app's settings, the
 * monitor's status and, away from computers, the device's interfaces.
 */
#include "common/records/NetworkStatusVO.h"

#include <algorithm>

#include "common/records/FlashVarsVO.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/QMRequestConsts.h"
#include "stage/device/Device.h"

namespace common {

void NetworkStatusVO::setupURLMonitor() {
  qmUrlMonitor_ = stage::make<QMURLMonitor>(QMRequestConsts::QM_URL_MONITOR_TEST());
  // Listeners go on before the setup starts, so that no early event is missed.
  qmUrlMonitor_->addEventListener(QMURLMonitor::STATUS_CHANGE, this, &NetworkStatusVO::onStatusChange);
  qmUrlMonitor_->addEventListener(QMURLMonitor::INITIAL_SETUP_TIMEOUT, this,
                                  [this] { dispatchEvent(stage::Event(URL_MONITOR_TIMEOUT)); });
  qmUrlMonitor_->addEventListener(QMURLMonitor::INITIAL_SETUP_COMPLETE, this, [this] {
    dispatchEvent(stage::Event(URL_MONITOR_INITIAL_SETUP_COMPLETE));
  });
  qmUrlMonitor_->startInitialSetup();
}

void NetworkStatusVO::onStatusChange() {
  dispatchEvent(stage::Event(qmUrlMonitor_->isStatusOnline() ? URL_MONITOR_CHANGED_TO_ONLINE
                                                             : URL_MONITOR_CHANGED_TO_OFFLINE));
}

bool NetworkStatusVO::isConnectedToInternet() const {
  const FlashVarsVO& device = FlashVarsVO::getInstance();
  // Checked first, since an app without network permission needs no monitor.
  if (!device.internetConnectionAllowed) {
    QMLogger::warning(
        "Trying to check isConnectedToInternet but this app is not allowed to have an Internet connection");
    return false;
  }
  // Until the first setup has a result, the answer is no, with an error in the log.
  if (isStatusUnset()) {
    QMLogger::error(
        QMError("Attempted to check isConnectedToInternet before _urlMonitor has finished initial setup"));
    return false;
  }
  if (!qmUrlMonitor_->isStatusOnline()) return false;
  // On a computer the monitor's word is enough, and the wifi-only setting plays no part.
  if (device.playingOnComputer()) return true;
  const auto& interfaces = stage::Device::instance().facts().networkInterfaces;
  // One suitable interface is enough. With wifi-only set, a connected mobile interface alone gives
  // false; without it, true.
  return std::any_of(interfaces.begin(), interfaces.end(), [&](const stage::NetworkInterface& each) {
    return each.connected && (each.wifi || !device.wifiOnly());
  });
}

}  // namespace common
