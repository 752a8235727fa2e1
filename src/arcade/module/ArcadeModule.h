#pragma once

#include <functional>

#include "arcade/records/ArcadeModuleVO.h"
#include "arcade/records/ArcadeUserDataVOShell.h"
#include "arcade/screens/MenuUIShell.h"
#include "common/components/popups/PopupShell.h"
#include "common/core/QMModule.h"

namespace arcade {

// Base of the main object of every arcade game. Beside its screen it shows a menu bar over menus, and a bar
// and a HUD over the game. A game makes its screens in the operations create…View(), which the module's
// mediator calls.
class ArcadeModule : public common::QMModule {
 public:
  static constexpr const char* REGISTER_MENU_UI_MEDIATOR = "registerMenuUIMediator";
  static constexpr const char* REGISTER_UI_MEDIATOR = "registerUIMediator";
  static constexpr const char* REGISTER_HUD_MEDIATOR = "registerHudMediator";

  // The id and the key are the server's names for the game and for what it keeps of the student.
  ArcadeModule(std::string lobbyName, int gameId, const std::string& gameName,
               const std::string& userDataStoreKey, int costPerPlay);

  void startupDataProcessComplete() override;

  // One that a game doesn't have reports an error when it is asked for.
  virtual void createMainMenuView();
  virtual void createGameView();
  virtual void createHighScoreView();
  virtual void createInstructionsView();
  virtual void createSecretCodeView();
  virtual void createLevelSelectView();

  // What the game keeps of the student; none for a game without.
  virtual ArcadeUserDataVOShell* userData() const { return nullptr; }

  common::QMView* menuUIView() const { return menuUIView_; }
  common::QMView* uiView() const { return uiView_; }
  common::QMView* hudView() const { return hudView_; }

  void clearAllPopups() { popup_.clear(); }

 protected:
  void created() override;
  void loadFonts() override;
  // Chooses the groups of the game's secret codes.
  virtual void initSecretCodeVO();

  void createCurViewWithMenuUI(const stage::Ref<common::QMView>& view);
  virtual void createMenuUI() { showMenuUI(stage::make<MenuUIShell>()); }
  void showMenuUI(const stage::Ref<common::QMView>& view);
  // Over the game; its mediator sets each up before the call returns.
  void createUI(const stage::Ref<common::QMView>& view);
  void createHud(const stage::Ref<common::QMView>& view);
  void createCurView(const stage::Ref<common::QMView>& newView) override;

  // The game's own popup, in place of the one before. Each of its events takes it away and then does
  // something:
  //   openPopup(make<PenpenGameOverPopupView>(results), {{Popup::MENU_BTN_CLICK, [this] { … }}, …});
  struct PopupAnswer {
    const char* popupEvent;
    std::function<void()> action;
  };
  void openPopup(const stage::Ref<common::PopupShell>& popup, const std::vector<PopupAnswer>& answers);

 private:
  void showOverlay(stage::Ref<common::QMView>& place, const stage::Ref<common::QMView>& view,
                   const char* lobbyEvent);

  stage::Ref<common::QMView> menuUIView_;
  stage::Ref<common::QMView> uiView_;
  stage::Ref<common::QMView> hudView_;
  common::PopupSlot popup_;
};

}  // namespace arcade
