#pragma once

#include "common/records/requests/Recorded.h"
#include "common/tools/consts/QMNotifications.h"
#include "common/widgets/QMView.h"
#include "mvc/Mediator.h"

namespace common {

// Base of every view mediator: turns what its screen says into notifications, and notifications into calls of
// the screen. In its constructor it says which:
//
//   relay(ExerciseEvent::UPDATE_TOOLBAR, F::EXERCISE_TOOLBAR_UPDATE);
//   on(F::EXERCISE_TOOLBAR_REPEAT_WORD, [this] { exercise()->hearWord(); });
//   onYes(PopupConsts::QUIT_EXERCISE_QUERY, [this] { sendNotification(F::EXIT_MODULE); });
//
// Popup answers come to every mediator; each acts on the texts that it asked for.
class QMMediator : public Recorded<mvc::Mediator> {
 public:
  // Only the on-screen keyboard and the main toolbar ignore the keyboard's reports and outlive a change of
  // the view.
  QMMediator(std::string mediatorName, const stage::Ref<QMView>& viewComponent,
             bool ignoreKeyboardNotifications = false, bool isPersistentMediator = false);

  void onRegister() override;

  // Ends the screen and leaves the core; for good. It ends every listener of the mediator too.
  virtual void clearMediatorData();

 protected:
  // None once the mediator was cleared.
  template <class View = QMView>
  View* view() const {
    return dynamic_cast<View*>(viewComponent());
  }

  // The event of the screen becomes the notification, with the event's own body unless there is another one.
  void relay(std::string_view viewEvent, std::string_view notification, const stage::Value& body = {});

  // As in mvc::Mediator, as long as there is a screen.
  template <class Action>
  void on(std::string_view name, Action action) {
    Mediator::on(name, withScreen(std::move(action)));
  }
  // When a popup with this text is answered.
  template <class Action>
  void onYes(const std::string& popupText, Action action) {
    onText(QMNotifications::POPUP_YES_CLICK, popupText, withScreen(std::move(action)));
  }
  template <class Action>
  void onNo(const std::string& popupText, Action action) {
    onText(QMNotifications::POPUP_NO_CLICK, popupText, withScreen(std::move(action)));
  }
  template <class Action>
  void onOk(const std::string& popupText, Action action) {
    onText(QMNotifications::POPUP_OK_CLICK, popupText, withScreen(std::move(action)));
  }
  template <class Action>
  void onCancel(const std::string& popupText, Action action) {
    onText(QMNotifications::POPUP_CANCEL_CLICK, popupText, withScreen(std::move(action)));
  }

  // For texts that are known only when the answer comes.
  virtual void handlePopupYesClick(const std::string& /*popupText*/) {}
  virtual void handlePopupNoClick(const std::string& /*popupText*/) {}
  virtual void handlePopupOkClick(const std::string& /*popupText*/) {}
  virtual void handlePopupCancelClick(const std::string& /*popupText*/) {}
  virtual void handlePopupOkClickLastAward() {}
  virtual void handleAccomplishmentDataSendError() {}
  virtual void setToOfflineMode();
  virtual void setToOnlineMode();
  // A record: {key, data}.
  virtual void handleReceivedUserData(const stage::Value& /*record*/) {}

 private:
  template <class Action>
  auto withScreen(Action action) {
    return [this, action = std::move(action)](const mvc::Notification& notification) {
      if (viewComponent()) perform(action, notification);
    };
  }
  void passOnPopupAnswers();
  void passOnKeyboardReports();
  void onAccomplishment(const stage::Event& event);
};

}  // namespace common
