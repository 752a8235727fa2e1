#include "launcher/requests/LoginProxy.h"

#include <algorithm>

#include "common/records/ErrorVO.h"
#include "common/records/FlashVarsVO.h"
#include "common/records/LocalLoginStoreVO.h"
#include "common/records/UserVO.h"
#include "common/records/requests/LoginRequest.h"
#include "common/tools/QMLogger.h"
#include "common/tools/QMTracker.h"
#include "common/tools/consts/PopupConsts.h"
#include "launcher/App1LauncherFacade.h"
#include "launcher/records/App1LauncherVO.h"
#include "launcher/records/AuthenticationTrackEvent.h"

namespace launcher {

using common::FlashVarsVO;
using common::LocalLoginStoreVO;
using common::PopupConsts;
using common::UserVO;

namespace {

using Event = AuthenticationTrackEvent;

bool hasFeature(const stage::Value& student, const char* feature) {
  const stage::List& features = student.get("features").items();
  return std::find(features.begin(), features.end(), stage::Value(feature)) != features.end();
}

void fillUserVO(const stage::Value& student) {
  UserVO& user = UserVO::getInstance();
  user.populateVO(student.get("id").toInteger(), student.get("short_name").text(), student.get("lang").text(),
                  student.get("account_id").toInteger());
  user.setCredits(student.get("credits").toInteger());
  user.setPoints(student.get("points").toInteger());
  user.questUser = student.get("quest_user").toFlag();
  user.accountType =
      student.has("account_type") ? student.get("account_type").toText() : UserVO::ACCOUNT_TYPE_ORVANTA;
}

void fillApp1LauncherVO(const stage::Value& student, const std::string& userName,
                        const std::string& password) {
  const FlashVarsVO& device = FlashVarsVO::getInstance();
  App1LauncherVO::getInstance().populateVO({
      .login = userName,
      .password = device.playingOnComputer() ? "" : password,
      .passrate = student.get("passrate").toInteger(),
      .lockTaskOrder = student.get("lock_task_order").toFlag(),
      .lockTasks = student.get("lock_tasks").toFlag(),
      .incompleteTaskCount = student.get("incomplete_task_count").toInteger(),
      .studentSubjects = student.get("lock_student_subjects"),
      .rootNodeId = student.get("tablet_menu_id").toText(),
      .subjectMenuKey = student.get("tablet_subject_menu").text(),
      .isBraintideBtnAllowed = !device.isAndroid() && hasFeature(student, "bt"),
  });
}

void track(const char* action, const char* label = "") {
  common::QMTracker::trackEvent(Event(action, label));
}

}  // namespace

void LoginProxy::beginLogin(const std::string& userName, const std::string& password) {
  const auto onReply = [this, userName, password](const common::APIRequest& request) {
    const stage::Value reply = request.responseJSON();
    if (reply.has("error")) return refuse(reply.get("error"));
    if (!reply.isRecord()) throw std::runtime_error("it is no record");
    accept(reply, userName, password);
  };
  // A refusal says nothing of a login that has lapsed here, so the popup is always this one.
  send(stage::make<common::LoginRequest>(userName, password), {.onSuccess = {this, onReply},
                                                               .error = common::QMError("Login failed"),
                                                               .onFailure = {this, &LoginProxy::onFailure}});
}

void LoginProxy::accept(const stage::Value& student, const std::string& userName,
                        const std::string& password) {
  fillUserVO(student);
  fillApp1LauncherVO(student, userName, password);
  track(Event::ACTION_LOGIN, UserVO::getInstance().questUser ? Event::QUEST_USER : Event::NON_QUEST_USER);
  LocalLoginStoreVO::getInstance().keepTempUser();
  sendNotification(App1LauncherFacade::LOGIN_USER_SUCCESSFUL);
}

void LoginProxy::refuse(const stage::Value& error) {
  track(Event::ACTION_LOGIN_FAILED);
  LocalLoginStoreVO::getInstance().deleteTempUser();
  if (!error.has("user")) {
    common::QMLogger::error(common::QMError("Received an unexpected error object on login"),
                            stage::Record{{"errorObj", error}});
    return sendNotification(App1LauncherFacade::SHOW_ERROR_POPUP, PopupConsts::LOGIN_ERROR);
  }
  common::ErrorVO& shown = common::ErrorVO::getInstance();
  shown.loginServerError = error.get("user").toText();
  sendNotification(App1LauncherFacade::SHOW_ERROR_POPUP, shown.loginServerPopupMsg());
}

void LoginProxy::onFailure() {
  track(Event::ACTION_LOGIN_FAILED);
  sendNotification(App1LauncherFacade::SHOW_ERROR_POPUP, PopupConsts::LOGIN_ERROR);
}

}  // namespace launcher
