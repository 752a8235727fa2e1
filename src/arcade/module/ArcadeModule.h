#pragma once

#include <functional>

#include "arcade/module/ArcadeGame.h"
#include "arcade/records/ArcadeModuleVO.h"
#include "arcade/screens/MenuUIShell.h"
#include "common/frame/QMModule.h"
#include "common/widgets/popups/PopupShell.h"

namespace arcade {

// Base of the main object of every arcade game. Beside its screen it shows a menu bar over menus, and a bar
// and a HUD over the game. The module's mediator opens the screens.
class ArcadeModule : public common::QMModule {
 public:
  static constexpr const char* REGISTER_MENU_UI_MEDIATOR = "registerMenuUIMediator";
  static constexpr const char* REGISTER_UI_MEDIATOR = "registerUIMediator";
  static constexpr const char* REGISTER_HUD_MEDIATOR = "registerHudMediator";

  explicit ArcadeModule(const ArcadeGame& game);

  void startupDataProcessComplete() override;

  void createMainMenuView();
  void createHighScoreView();
  void createInstructionsView();
  void createSecretCodeView();
  void createLevelSelectView();
  void createGameView();

  // What the game keeps of the student; none while it keeps nothing.
  virtual ArcadeUserDataVOShell* userData() const { return &game_.userData(); }

  common::QMView* menuUIView() const { return menuUIView_; }
  common::QMView* uiView() const { return uiView_; }
  common::QMView* hudView() const { return hudView_; }

  void clearAllPopups() { popup_.clear(); }
  bool isOwnPopupShown() const { return popup_.popup(); }
  bool isPlaying() const override { return uiView_ && !isOwnPopupShown(); }

 protected:
  void created() override;
  void loadFonts() override;

  // The bar over every menu.
  virtual void createMenuUI() { showMenuUI(stage::make<MenuUIShell>()); }
  void showMenuUI(const stage::Ref<common::QMView>& view);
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
  void initSecretCodeVO();
  void openMenu(const ArcadeGame::Menu& menu, const char* operation);
  void showOverlay(stage::Ref<common::QMView>& place, const stage::Ref<common::QMView>& view,
                   const char* lobbyEvent);

  const ArcadeGame& game_;
  stage::Ref<common::QMView> menuUIView_;
  stage::Ref<common::QMView> uiView_;
  stage::Ref<common::QMView> hudView_;
  common::PopupSlot popup_;
};

}  // namespace arcade
