#include "common/specialmodel/UserDataProxy.h"

#include "common/api/SaveUserDataRequest.h"
#include "common/api/UserDataStoreRequest.h"
#include "common/consts/PopupConsts.h"
#include "common/consts/QMNotifications.h"
#include "common/tools/QMLogger.h"

namespace common {

void UserDataProxy::requestUserData(const std::string& key) {
  const auto onReceived = [this, key](const APIRequest& request) {
    // Whoever keeps the data reads it; here it only has to be readable.
    request.responseJSON();
    sendNotification(QMNotifications::RECEIVED_USER_DATA,
                     stage::Record{{"key", key}, {"data", request.responseString()}});
  };
  enqueue(key, stage::make<UserDataStoreRequest>(key),
          {.onSuccess = {this, onReceived},
           .error = QMError("Loading user_data_store data"),
           .popupText = PopupConsts::REQUEST_USER_DATA_ERROR});
}

void UserDataProxy::saveUserData(const std::string& key, const std::string& data) {
  enqueue(key, stage::make<SaveUserDataRequest>(key, data),
          {.onSuccess = {this, [] { QMLogger::debug("Successfully saved user data"); }},
           .error = QMError("Saving user_data_store data"),
           .popupText = PopupConsts::SAVE_USER_DATA_ERROR});
}

void UserDataProxy::enqueue(const std::string& key, const stage::Ref<APIRequest>& request, Ends ends) {
  ends.onFailure = {this, [this, key] { sendNext(key); }};
  ends.onSuccess = {this, [this, key, read = ends.onSuccess](APIRequest& reply) {
                      read(reply);
                      sendNext(key);
                    }};
  queues_[key].push_back({request, std::move(ends)});
  if (queues_[key].size() == 1) return sendFirst(key);
  // Behind a call that waits for a connection, which is looked for again.
  if (isHeld()) resume();
}

void UserDataProxy::sendFirst(const std::string& key) {
  const Call& first = queues_[key].front();
  send(first.request, first.ends);
}

void UserDataProxy::sendNext(const std::string& key) {
  queues_[key].pop_front();
  if (!queues_[key].empty()) sendFirst(key);
}

}  // namespace common
