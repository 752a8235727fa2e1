#pragma once

#include "common/frame/QMModule.h"
#include "common/tools/QMTimer.h"
#include "common/tools/objects/ExternalAppURIObject.h"

namespace common {

// Base of the launcher's main object, the root of the app. It sets the app up, pauses it in the background,
// and shows at most one module, in the place of its own views.
class QMLauncher : public QMLobby {
 public:
  static constexpr const char* DEACTIVATE_APP = "QMLauncherdeactivateApp";
  static constexpr const char* REACTIVATE_APP = "QMLauncherreactivateApp";
  static constexpr const char* CLEAR_CUR_MODULE_DATA = "QMLauncherclearCurModuleData";
  static constexpr const char* MODULE_LOADED = "QMLaunchermoduleLoaded";
  static constexpr const char* REGISTER_KEYBOARD_MEDIATOR = "QMLauncherregisterKeyboardMediator";
  static constexpr const char* SHOW_EXIT_APP_QUERY = "QMLaunchershowExitAppQuery";

  using QMLobby::QMLobby;

  void setupLobby() override;

  // None when a view of the launcher is shown.
  QMModule* curModule() const { return curModule_; }
  QMView* keyboardView() const { return keyboardView_; }

  void showSigningInPopup(const std::string& message);

  // The device's back key: one step back. The base asks whether to leave the app.
  virtual void handleNavigateBack() { sendLobbyEvent(SHOW_EXIT_APP_QUERY); }
  void exitApp();
  // Opens the store's page when the other app has not come up within three seconds.
  void launchExternalApp(const ExternalAppURIObject& app);

 protected:
  virtual void setupTrackingCodes() {}
  virtual void loadFirstView() = 0;
  // The app was opened by an address that holds this record.
  virtual void handleOnInvoke(const stage::Value& /*record*/) {}

  void createHolders() override;
  void clearHolders() override;
  void createKeyboardHolder() { keyboardHolder = createHolder(); }
  void createKeyboardView();
  virtual stage::Ref<QMView> makeKeyboardView();
  virtual stage::Ref<QMView> makeReactivationPopup(const std::string& message);

  // Both take the present module off first.
  void createCurView(const stage::Ref<QMView>& newView) override;
  void createModule(const stage::Ref<QMModule>& newModule);

  stage::Ref<stage::Container> keyboardHolder;

 private:
  void listenToApplication();
  void handleActivate();
  void handleDeactivate();
  void handleFocusLost();
  void handleKeyDown(stage::Event& event);
  void onInvoke(const stage::Event& event);
  void showReactivationPopup();
  void reactivate();
  void onLoadExternalAppTimerComplete();
  void clearCurModuleData();

  stage::Ref<QMModule> curModule_;
  stage::Ref<QMView> keyboardView_;
  PopupSlot reactivationPopup_;
  bool isActivated_ = true;

  stage::Ref<QMTimer> externalAppTimer_;
  std::string fallbackStoreURL_;
  std::int64_t externalAppStartTime_ = 0;
  bool deactivatedSinceLaunch_ = false;
};

}  // namespace common
