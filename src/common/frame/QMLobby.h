#pragma once

#include "common/frame/QMFacade.h"
#include "common/records/FlashVarsVO.h"
#include "common/widgets/PopupSlot.h"

namespace common {

// Base of the main object of the launcher and of every module. When it comes to the stage it starts its own
// core. It shows one view and one message at a time, and tells its mediator what happens by lobby events:
// CustomEvents with the lobby's name as body. Those of a module pass through the launcher too, so everybody
// compares the name.
class QMLobby : public stage::Container {
 public:
  static constexpr const char* CLEAR_CUR_MEDIATOR_DATA = "QMLobby.clearCurMediatorData";
  static constexpr const char* REGISTER_CUR_VIEW_MEDIATOR = "QMLobby.registerCurViewMediator";
  static constexpr const char* POPUP_OK_CLICK = "QMLobby.popupOKClick";
  static constexpr const char* POPUP_YES_CLICK = "QMLobby.popupYesClick";
  static constexpr const char* POPUP_NO_CLICK = "QMLobby.popupNoClick";
  static constexpr const char* POPUP_FILE_DETAILS_CLICK = "QMLobby.popupFileDetailsClick";
  static constexpr const char* POPUP_CANCEL_CLICK = "QMLobby.popupCancelClick";
  static constexpr const char* POPUP_RETRY_CLICK = "QMLobby.popupRetryClick";
  static constexpr const char* POPUP_LOGOUT_CLICK = "QMLobby.popupLogoutClick";
  static constexpr const char* POPUP_CLOSE_CLICK = "QMLobby.popupCloseClick";
  // The connection: known for the first time, not found at the start, lost and found again.
  static constexpr const char* URL_MONITOR_INITIAL_SETUP_COMPLETE = "QMLauncherurlMonitorIsReady";
  static constexpr const char* URL_MONITOR_TIMEOUT = "QMLauncherurlMonitorTimeout";
  static constexpr const char* URL_MONITOR_CHANGED_TO_OFFLINE = "QMLauncherurlMonitorChangedToOffline";
  static constexpr const char* URL_MONITOR_CHANGED_TO_ONLINE = "QMLauncherurlMonitorChangedToOnline";

  static constexpr double STAGE_FRAME_RATE = 60;

  explicit QMLobby(std::string lobbyName);

  const std::string& lobbyName() const { return lobbyName_; }
  QMFacade* facade() const { return facade_; }
  // None when nothing is shown.
  QMView* curView() const { return curView_; }
  // The text of the latest popup; it stays when the popup closes, so that its answer can be told.
  const std::string& curPopupMsg() const { return curPopupMsg_; }

  // Each replaces the message before it, without an answer. A module inside the launcher shows none: its core
  // asks the launcher for them.
  void showAlertPopup(const std::string& message);
  void showErrorPopup(const std::string& message);
  void showSuccessPopup(const std::string& message);
  void showQueryPopup(const std::string& message);
  void showTipPopup(const std::string& message);
  void showMissingFilePopup(const std::string& message);
  void showSavingPopup(const std::string& message);
  void showInternetDetectionPopup(const std::string& message);
  void showNonCloseablePopup(const std::string& message);
  void hidePopup() { notificationPopup_.clear(); }
  // Leaves every other popup to its answer: it may have come while the request was under way.
  void hideSavingPopup();
  bool isPopupShown() const { return notificationPopup_.popup() || noConnectionPopup_.popup(); }
  // Whether somebody may stand still until the message is answered, or what it waits for is over.
  bool isAnswerAwaited() const;
  // Retry, and Logout when it is wanted. It stands beside the message. Without a text it speaks of the
  // connection.
  void showNoConnectionPopup(bool requiresLogout = true, const std::string& text = {});
  void clearNoConnectionPopup() { noConnectionPopup_.clear(); }
  virtual bool isAModuleWithALauncher() const { return false; }

  void clearCurViewAndMediatorData();

  // Called by the lobby's mediator when it is registered.
  virtual void setupLobby() = 0;

 protected:
  ~QMLobby() override;
  void created() override;

  // Registers the faces that the lobby's texts need.
  virtual void loadFonts();
  // Makes the lobby's core and starts it, by startCore().
  virtual void setupFacade() = 0;
  // An older core of that key goes first.
  template <class FacadeClass>
  void startCore(const std::string& key) {
    mvc::Facade::removeCore(key);
    facade_ = mvc::Facade::getInstance<FacadeClass>(key);
    facade_->startup(stage::Ref<stage::Object>(this));
  }

  // Fills the device and start settings with all that the device tells; the rest is given.
  void populateFlashVarsVO(FlashVarsVO::Settings settings = {});
  // The scale that takes the place of the device's; 0 for none.
  double scaleRatio = 0;

  // Begins to watch the connection, and shows so until something is known of it. False when the app has none
  // to watch, or watches it already.
  bool setupURLMonitor();

  // The layers, from the bottom up; made anew each time.
  virtual void createHolders();
  virtual void clearHolders();
  stage::Ref<stage::Container> createHolder();
  void clearSingleHolder(stage::Ref<stage::Container>& holder);

  // Clears the old view with its mediators, then shows the new one and has its mediator registered.
  virtual void createCurView(const stage::Ref<QMView>& newView);
  void clearCurView();

  void createNewNotificationPopup(std::string_view popupType, const std::string& message);
  // Ready to be shown.
  virtual stage::Ref<QMView> makeNotificationPopup(std::string_view popupType, const std::string& message);
  virtual stage::Ref<QMView> makeNoConnectionPopup(const std::string& message, bool requiresLogout);

  void sendLobbyEvent(std::string_view eventName);

  stage::Ref<stage::Container> curViewHolder;
  stage::Ref<stage::Container> popupHolder;

 private:
  void onAddedToStage();
  void onConnectionEvent(const stage::Event& event);
  bool refusesPopups() const;
  void onPopupClick(const stage::Event& event);
  void onNoConnectionPopupClick(const stage::Event& event);

  std::string lobbyName_;
  stage::Ref<QMFacade> facade_;
  stage::Ref<QMView> curView_;
  std::string curPopupMsg_;
  std::string curPopupType_;
  PopupSlot notificationPopup_;
  PopupSlot noConnectionPopup_;
};

}  // namespace common
