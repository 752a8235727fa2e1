#pragma once

#include "common/frame/QMMediator.h"

namespace launcher {

class LoginMenuView;

// Checks what was typed on the login screen and leads through the calls that sign the student in.
class LoginMenuMediator : public common::QMMediator {
 public:
  static constexpr const char* NAME = "LoginMenuMediator";

  explicit LoginMenuMediator(const stage::Ref<common::QMView>& loginMenu);

  void onRegister() override;

 protected:
  void handlePopupOkClick(const std::string& popupText) override;

 private:
  LoginMenuView& loginMenu() const;
  void onLoginBtnClicked();
  void login();
  void reenable();

  bool isWaitingForVersionCheck_ = false;
};

}  // namespace launcher
