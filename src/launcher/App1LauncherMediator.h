#pragma once

#include "common/frame/QMLauncherMediator.h"
#include "launcher/App1Launcher.h"
#include "launcher/records/App1TrackingVO.h"

namespace launcher {

// Decides what the launcher shows: turns notifications into calls of the launcher, and its events into
// notifications.
class App1LauncherMediator : public common::QMLauncherMediator {
 public:
  static constexpr const char* NAME = "App1LauncherMediator";

  explicit App1LauncherMediator(const stage::Ref<App1Launcher>& launcher);

  bool isModuleShown() const { return app1Launcher()->curModule(); }
  static App1TrackingVO& app1TrackingVO() { return App1TrackingVO::getInstance(); }

 protected:
  void onUrlMonitorInitialSetupComplete() override;
  void onUrlMonitorTimeout() override;
  void onModuleAdded() override;
  std::vector<Screen> screens() const override;
  void onClearCurMediatorData() override;
  void onPopupLogoutClick() override;
  void resetDataAndReturnToLoginMenu() override;

 private:
  App1Launcher* app1Launcher() const { return lobby<App1Launcher>(); }
  void showFirstMenu();
  void hideSavingPopup();
  // What is on its way and the outbox doesn't hold, or what the open module asks about before it is left.
  bool wouldLogoutLoseWork() const;
};

}  // namespace launcher
