#pragma once

#include "arcade/module/ArcadeModuleJunctionMediator.h"
#include "arcade/module/ArcadeModuleMediator.h"
#include "arcade/play/GameMediator.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "sheepbounce/module/SheepBounceModule.h"
#include "sheepbounce/module/SheepBounceModuleFacade.h"
#include "sheepbounce/play/SheepBounceGameView.h"

namespace sheepbounce {

class SheepBounceModuleJunctionMediator : public arcade::ArcadeModuleJunctionMediator {
 public:
  SheepBounceModuleJunctionMediator() : ArcadeModuleJunctionMediator("SheepBounceModuleJunctionMediator") {}
};

// Asks for the popup at the end of a game, and for the price of another one.
class SheepBounceGameMediator : public arcade::GameMediator {
 public:
  static constexpr const char* NAME = "SheepBounceGameMediator";

  explicit SheepBounceGameMediator(common::QMView* view) : GameMediator(view, NAME) {
    using F = SheepBounceModuleFacade;
    relay(SheepBounceGameView::SHOW_GAME_COMPLETE_POPUP, F::SHOW_GAME_COMPLETE_POPUP);
    on(F::RESTART_GAME, [this] { sendNotification(arcade::ArcadeModuleFacade::RESTART_GAME); });
  }
};

// Shows that popup, and passes on the wish for another game.
class SheepBounceModuleMediator : public arcade::ArcadeModuleMediator {
 public:
  static constexpr const char* NAME = "SheepBounceModuleMediator";

  explicit SheepBounceModuleMediator(const stage::Ref<SheepBounceModule>& module)
      : ArcadeModuleMediator(NAME, module,
                             {screen<SheepBounceGameMediator>(common::ViewNamesConsts::ARCADE_GAME_VIEW)}) {
    using F = SheepBounceModuleFacade;
    onLobbyEvent(SheepBounceModule::RESTART_GAME, [this] { sendNotification(F::RESTART_GAME); });
    on(F::SHOW_GAME_COMPLETE_POPUP,
       [this](const stage::Value& results) { lobby<SheepBounceModule>()->showGameCompletePopup(results); });
  }
};

}  // namespace sheepbounce
