#pragma once

#include "common/tools/objects/QMTrackEvent.h"

namespace launcher {

// The app was opened, or a student signed in or out.
class AuthenticationTrackEvent : public common::QMTrackEvent {
 public:
  static constexpr const char* CATEGORY = "Student";
  static constexpr const char* ACTION_STARTED = "App Started";
  static constexpr const char* ACTION_LOGIN = "Login";
  static constexpr const char* ACTION_LOGIN_FAILED = "Login Failed";
  static constexpr const char* ACTION_LOGOUT = "Logout";
  static constexpr const char* QUEST_USER = "Quest";
  static constexpr const char* NON_QUEST_USER = "Non Quest";
  static constexpr const char* IOS = "IOS";
  static constexpr const char* ANDROID = "Android";

  explicit AuthenticationTrackEvent(std::string action, std::string label = {})
      : QMTrackEvent(CATEGORY, std::move(action), std::move(label)) {}
};

}  // namespace launcher
