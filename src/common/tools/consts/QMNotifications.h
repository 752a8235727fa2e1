#pragma once

namespace common {

// The names of the notifications that all cores share. The body of a notification stands behind its name or
// above it; the others have none.
struct QMNotifications {
  static constexpr const char* SHOW_ALERT_POPUP = "QMFacade.showAlertPopup";           // message text
  static constexpr const char* SHOW_ERROR_POPUP = "QMFacade.showErrorPopup";           // message text
  static constexpr const char* SHOW_SUCCESS_POPUP = "QMFacade.showSuccessPopup";       // message text
  static constexpr const char* SHOW_QUERY_POPUP = "QMFacade.showQueryPopup";           // question text
  static constexpr const char* SHOW_TIP_POPUP = "QMFacade.showTipPopup";               // message text
  static constexpr const char* SHOW_SAVING_POPUP = "QMFacade.showSavingPopup";         // message text or none
  static constexpr const char* SHOW_SIGNING_IN_POPUP = "QMFacade.showSigningInPopup";  // message text
  // Whether Logout is offered; none means yes. Or a text in place of that on the connection
  static constexpr const char* SHOW_NO_CONNECTION_POPUP = "QMFacade.showNoConnectionPopup";
  static constexpr const char* SHOW_MISSING_FILE_POPUP = "QMFacade.showMissingFilePopup";    // message text
  static constexpr const char* SHOW_NON_CLOSEABLE_POPUP = "QMFacade.showNonCloseablePopup";  // message text
  static constexpr const char* HIDE_SAVING_POPUP = "QMFacade.hideSavingPopup";
  static constexpr const char* HIDE_SIGNING_IN_POPUP = "QMFacade.hideSigningInPopup";
  static constexpr const char* SHOW_AWARD_SUCCESS_POPUP = "QMFacade.showAwardSuccessPopup";
  static constexpr const char* POPUP_OK_CLICK = "QMFacade.popupOkClick";          // the popup's text
  static constexpr const char* POPUP_YES_CLICK = "QMFacade.popupYesClick";        // the popup's text
  static constexpr const char* POPUP_NO_CLICK = "QMFacade.popupNoClick";          // the popup's text
  static constexpr const char* POPUP_CANCEL_CLICK = "QMFacade.popupCancelClick";  // the popup's text
  static constexpr const char* POPUP_RETRY_CLICK = "QMFacade.popupRetryClick";
  static constexpr const char* POPUP_CLOSE_CLICK = "QMFacade.popupCloseClick";  // the popup's text
  static constexpr const char* POPUP_OK_CLICK_LAST_AWARD = "QMFacade.popupOkClickLastAward";
  static constexpr const char* RETRY_REQUEST = "QMFacade.retryRequest";
  // {error, extraParams}
  static constexpr const char* SEND_ERROR_REPORT = "QMFacade.sendErrorReport";
  static constexpr const char* CLEAR_CUR_MEDIATOR_DATA = "QMFacade.clearCurMediatorData";
  static constexpr const char* CLEAR_PERSISTENT_MEDIATORS = "QMFacade.clearPersistentMediators";
  static constexpr const char* CLEAR_ALL_PROXIES = "QMFacade.clearAllProxies";
  static constexpr const char* CLEAR_CUR_MODULE_DATA = "QMFacade.clearCurModuleData";
  static constexpr const char* CLEAR_VIEWS_FROM_PARENT_LAUNCHER = "QMFacade.clearViewsFromParentLauncher";
  static constexpr const char* CLEAR_VIEWS_FROM_LAUNCHER = "QMFacade.clearViewsFromLauncher";
  static constexpr const char* KEYBOARD_OPENED = "QMFacade.keyboardOpened";
  static constexpr const char* KEYBOARD_CLOSED = "QMFacade.keyboardClosed";
  static constexpr const char* KEYBOARD_CLOSING = "QMFacade.keyboardClosing";
  // The relative vertical position of the selected input text
  static constexpr const char* KEYBOARD_RECENTER_TEXT_CONTENT = "QMFacade.keyboardTextFieldHeight";
  static constexpr const char* KEYBOARD_RETURN_PRESSED = "QMFacade.keyboardReturnPressed";
  static constexpr const char* KEYBOARD_HIDE = "QMFacade.keyboardHide";
  // The InputTextEvent of the selected input text
  static constexpr const char* KEYBOARD_SHOW = "QMFacade.keyboardShow";
  // The character
  static constexpr const char* KEYBOARD_APPEND_CHARACTER = "QMFacade.keyboardAppendChar";
  static constexpr const char* KEYBOARD_DELETE_LAST_CHARACTER = "QMFacade.keyboardDeleteLastChar";
  static constexpr const char* SET_TO_ONLINE_MODE = "QMFacade.setToOnlineMode";
  static constexpr const char* SET_TO_OFFLINE_MODE = "QMFacade.setToOfflineMode";
  static constexpr const char* DEACTIVATE_APP = "QMFacade.deactivateApp";
  static constexpr const char* REACTIVATE_APP = "QMFacade.reactivateApp";
  // An AccomplishmentEvent
  static constexpr const char* SEND_ACCOMPLISHMENT_DATA = "QMFacade.sendAccomplishmentData";
  // The server has it; also sent when it has not been asked
  static constexpr const char* SEND_ACCOMPLISHMENT_SUCCESS = "QMFacade.sendAccomplishmentSuccess";
  static constexpr const char* USER_VO_UPDATED = "QMFacade.userVoUpdated";
  // The amount, as for the next three
  static constexpr const char* INCREMENT_CREDITS_DISPLAY = "QMFacade.incrementCreditsDisplay";
  static constexpr const char* DECREMENT_CREDITS_DISPLAY = "QMFacade.decrementCreditsDisplay";
  static constexpr const char* INCREMENT_POINTS_DISPLAY = "QMFacade.incrementPointsDisplay";
  static constexpr const char* SPEND_CREDITS = "QMFacade.spendCredits";
  static constexpr const char* SPEND_CREDITS_SUCCESS = "QMFacade.spendCreditsSuccess";
  // The module, a QMModule
  static constexpr const char* MODULE_ADDED = "QMFacade.moduleAdded";
  static constexpr const char* MODULE_REMOVED = "QMFacade.moduleRemoved";
  static constexpr const char* EXIT_MODULE = "QMFacade.exitModule";
  // {className, javascriptFunctionName, extraParametersAr}
  static constexpr const char* MAKE_EXTERNAL_INTERFACE_CALL = "QMFacade.makeExternalInterfaceCall";
  // {javascriptFunctionName, extraParamsObj}
  static constexpr const char* MAKE_FLASH_BRIDGE_EXTERNAL_INTERFACE_CALL =
      "QMFacade.makeFlashBridgeExternalInterfaceCall";
  static constexpr const char* EXERCISE_SEND_REPORT_SUCCESS = "QMFacade.sendExerciseReportSuccess";
  static constexpr const char* REQUEST_USER_DATA = "QMFacade.REQUEST_USER_DATA";  // the key
  static constexpr const char* SAVE_USER_DATA = "QMFacade.SAVE_USER_DATA";        // {key, data}
  // {key, data}, data as a text
  static constexpr const char* RECEIVED_USER_DATA = "QMFacade.RECEIVED_USER_DATA";
  // List of FileAsset
  static constexpr const char* ADD_MULTIPLE_ASSETS_TO_LOAD_QUEUE = "QMFacade.addMultipleAssetsToLoadQueue";
  // One FileAsset
  static constexpr const char* ADD_SINGLE_ASSET_TO_LOAD_QUEUE = "QMFacade.addSingleAssetToLoadQueue";
  static constexpr const char* START_ASSET_LOAD_QUEUE = "QMFacade.startAssetLoadQueue";
  // The fraction of the queue's weight that is loaded, 0 to 1
  static constexpr const char* LOAD_ASSETS_PROGRESS = "QMFacade.loadAssetsProgress";
  static constexpr const char* LOAD_ASSETS_SUCCESS = "QMFacade.loadAssetsSuccess";
  // True when the module is being left
  static constexpr const char* CANCEL_ASSET_LOADING = "QMFacade.cancelAssetLoading";
  static constexpr const char* LAUNCH_EXTERNAL_APP = "QMFacade.LaunchExternalApp";  // ExternalAppURIObject
  // An ExerciseAnalyticsEvent
  static constexpr const char* SEND_EXERCISE_ANALYTICS_EVENT = "QMFacade.SendExerciseAnalyticsEvent";
};

}  // namespace common
