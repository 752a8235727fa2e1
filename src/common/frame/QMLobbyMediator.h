#pragma once

#include <functional>

#include "common/frame/QMFacade.h"
#include "common/frame/QMLobby.h"
#include "common/frame/QMMediator.h"
#include "common/tools/QMError.h"
#include "mvc/Mediator.h"

namespace common {

// Base of the mediator that every core has for its lobby. It starts the lobby when it is registered, turns
// its events into notifications and shows the popups that its core asks for. Popup answers come back as
// notifications with the popup's text as body.
class QMLobbyMediator : public mvc::Mediator {
 public:
  QMLobbyMediator(std::string mediatorName, const stage::Ref<QMLobby>& lobby);

  // Starts the lobby, which already raises events.
  void onRegister() override;

 protected:
  template <class Lobby = QMLobby>
  Lobby* lobby() const {
    return dynamic_cast<Lobby*>(viewComponent());
  }
  // Calls the reaction on that event of this lobby; the same event of another one passes by. For
  // constructors, as the operations below.
  void onLobbyEvent(std::string_view lobbyEvent, std::function<void()> reaction);

  // When a popup with this text is answered.
  template <class Action>
  void onYes(const std::string& popupText, Action action) {
    onText(QMFacade::POPUP_YES_CLICK, popupText, std::move(action));
  }
  template <class Action>
  void onNo(const std::string& popupText, Action action) {
    onText(QMFacade::POPUP_NO_CLICK, popupText, std::move(action));
  }
  template <class Action>
  void onOk(const std::string& popupText, Action action) {
    onText(QMFacade::POPUP_OK_CLICK, popupText, std::move(action));
  }

  virtual void onClearCurMediatorData();
  // Registers the mediator of the lobby's new view, as screens() tells.
  virtual void onRegisterCurViewMediator();
  struct Screen {
    // One of ViewNamesConsts
    std::string_view viewName;
    stage::Ref<QMMediator> (*makeMediator)(QMView* view);
  };
  // All screens of the lobby: {screen<ShopMediator>(ViewNamesConsts::SHOP_VIEW), …}
  virtual std::vector<Screen> screens() const { return {}; }
  template <class Mediator>
  static Screen screen(std::string_view viewName) {
    return {viewName, [](QMView* view) -> stage::Ref<QMMediator> { return stage::make<Mediator>(view); }};
  }
  // An older one of that name goes first.
  void replaceMediator(const stage::Ref<QMMediator>& mediator);
  virtual void onPopupLogoutClick() {}

  // For texts that are known only now; subclasses pass on those that are not theirs.
  virtual void handlePopupYesClick(const std::string& /*popupText*/) {}
  virtual void handlePopupNoClick(const std::string& /*popupText*/) {}
  virtual void handlePopupOkClick(const std::string& popupText);
  virtual void handlePopupCancelClick(const std::string& /*popupText*/) {}

  // The server no longer knows the user: everything of the user is dropped here, without asking the server,
  // and the login menu is shown.
  virtual void resetDataAndReturnToLoginMenu();

  // Awards, or the failure of an earlier save, which nobody has answered yet.
  bool hasNews() const;
  void showNewsUnlessCovered();

 private:
  void relayPopupAnswers();
  void showPopupsOfTheCore();
  void sendErrorReport(const QMError& error, const stage::Value& extraParams);
  void changeOnline(bool isOnline);
  void openFileDetails();
  void showNews();

  bool isEarlierErrorUntold_ = false;
};

}  // namespace common
