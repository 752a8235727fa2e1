#pragma once

#include "common/widgets/popups/NotificationPopupView.h"

namespace common {

// Says that there is no connection, and has events of its own for Retry and Logout.
class NoConnectionPopupView : public NotificationPopupView {
 public:
  NoConnectionPopupView(const std::string& message, bool requiresLogoutBtn)
      : NotificationPopupView(NO_CONNECTION, message), requiresLogoutBtn_(requiresLogoutBtn) {}

 protected:
  Answers answers() const override;
  void sendAnswer(std::string_view answer) override;

 private:
  bool requiresLogoutBtn_;
};

}  // namespace common
