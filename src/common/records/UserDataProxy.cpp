/*
 * Sends requests that read and save one text under a key, and leaves sending and error popups to
 * APIProxy::send(). An answer to a read goes out as a notification, while a successful save is
 * only logged.
 */
#include "common/records/UserDataProxy.h"

#include "common/records/requests/SaveUserDataRequest.h"
#include "common/records/requests/UserDataStoreRequest.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/QMNotifications.h"

namespace common {

void UserDataProxy::requestUserData(const std::string& key) {
  // The key is captured by value, because the answer comes after requestUserData() has returned;
  // listeners need it to tell whose data arrived.
  const auto onReceived = [this, key](const APIRequest& request) {
    // Whoever keeps the data reads it; here it only has to be readable.
    request.responseJSON();
    sendNotification(QMNotifications::RECEIVED_USER_DATA,
                     stage::Record{{"key", key}, {"data", request.responseString()}});
  };
  send(stage::make<UserDataStoreRequest>(key), {.onSuccess = {this, onReceived},
                                                .error = QMError("Loading user_data_store data"),
                                                .popupText = PopupConsts::REQUEST_USER_DATA_ERROR});
}

void UserDataProxy::saveUserData(const std::string& key, const std::string& data) {
  send(stage::make<SaveUserDataRequest>(key, data),
       {.onSuccess = {this, [] { QMLogger::debug("Successfully saved user data"); }},
        .error = QMError("Saving user_data_store data"),
        .popupText = PopupConsts::SAVE_USER_DATA_ERROR});
}

}  // namespace common
