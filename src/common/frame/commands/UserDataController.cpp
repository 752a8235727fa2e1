#include "common/frame/commands/UserDataController.h"

#include "common/frame/QMFacade.h"
#include "common/records/UserDataProxy.h"

namespace common {

void UserDataController::execute(const mvc::Notification& notification) {
  const stage::Ref<UserDataProxy> store = facade()->obtainProxy<UserDataProxy>();
  const stage::Value& body = notification.body;
  if (notification.name == QMFacade::SAVE_USER_DATA)
    store->saveUserData(body.get("key").text(), body.get("data").text());
  else
    store->requestUserData(body.text());
}

}  // namespace common
