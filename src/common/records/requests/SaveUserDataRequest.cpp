#include "common/records/requests/SaveUserDataRequest.h"

#include "common/records/UserDataVOShell.h"
#include "common/tools/JsonWebTokenMonitor.h"
#include "common/tools/QMJson.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

namespace {

constexpr const char* DATA = "data";

}  // namespace

SaveUserDataRequest::SaveUserDataRequest(const std::string& key, const std::string& data)
    : StudentPostRequest(QMRequestConsts::USER_DATA_STORE(), {{"name", key}, {DATA, data}}),
      key_(key),
      data_(data) {}

void SaveUserDataRequest::send() {
  reading_ = stage::make<UserDataStoreRequest>(key_);
  reading_->load({this, &SaveUserDataRequest::sendJoined});
}

void SaveUserDataRequest::sendJoined(const APIRequest& stored) {
  if (stored.statusCode() != STATUS_CODE_OK)
    return refuse(stored.statusCode(), "The stored data is missing.");
  try {
    joinWith(stored.responseJSON());
  } catch (const stage::JsonError&) {
    const bool isLapsed =
        stored.responseString().find(JsonWebTokenMonitor::LOGIN_LAPSED) != std::string::npos;
    return refuse(stored.statusCode(),
                  isLapsed ? JsonWebTokenMonitor::LOGIN_LAPSED : "The stored data can't be read.");
  }
  StudentPostRequest::send();
}

bool SaveUserDataRequest::include(const stage::Value& older) {
  joinWith(QMJson::parse(older.get("form").get(DATA).text()));
  return true;
}

void SaveUserDataRequest::joinWith(const stage::Value& other) {
  data_ = QMJson::stringify(UserDataVOShell::join(other, QMJson::parse(data_)));
  setVariable(DATA, data_);
}

void SaveUserDataRequest::close() {
  if (reading_) reading_->close();
  StudentPostRequest::close();
}

}  // namespace common
