#pragma once

#include "common/core/proxies/Recorded.h"
#include "common/core/views/QMView.h"
#include "mvc/Mediator.h"

namespace common {

// Base of every view mediator: turns what its screen says into notifications, and the notifications of the
// frame into calls of the screen. Popup answers come to every mediator; each acts on the texts that it asked
// for.
class QMMediator : public Recorded<mvc::Mediator> {
 public:
  // Only the on-screen keyboard and the main toolbar ignore the keyboard's reports and outlive a change of
  // the view.
  QMMediator(std::string mediatorName, const stage::Ref<QMView>& viewComponent,
             bool ignoreKeyboardNotifications = false, bool isPersistentMediator = false);

  void onRegister() override;
  std::vector<std::string> listNotificationInterests() const override;
  void handleNotification(const mvc::Notification& notification) override;

  // Ends the screen and leaves the core; for good. It ends every listener of the mediator too.
  virtual void clearMediatorData();

 protected:
  // None once the mediator was cleared.
  template <class View = QMView>
  View* view() const {
    return dynamic_cast<View*>(viewComponent());
  }

  virtual void handlePopupYesClick(const std::string& /*popupText*/) {}
  virtual void handlePopupNoClick(const std::string& /*popupText*/) {}
  // Subclasses pass on the texts that are not theirs.
  virtual void handlePopupOkClick(const std::string& popupText);
  virtual void handlePopupCancelClick(const std::string& /*popupText*/) {}
  virtual void handlePopupOkClickLastAward() {}
  virtual void handleAccomplishmentDataSendError() {}
  virtual void setToOfflineMode();
  virtual void setToOnlineMode();
  // A record: {key, data}.
  virtual void handleReceivedUserData(const stage::Value& /*record*/) {}

 private:
  struct Reaction;
  static const std::vector<Reaction>& reactions();
  bool takes(const Reaction& reaction) const;
  void onAccomplishment(const stage::Event& event);
  void onShowKeyboard(const CustomEvent& event);
  void onHideKeyboard();
  void onAssetBuilderError();

  bool ignoreKeyboardNotifications_;
  bool isPersistentMediator_;
};

}  // namespace common
