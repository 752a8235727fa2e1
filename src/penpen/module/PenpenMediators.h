#pragma once

#include "arcade/module/ArcadeModuleJunctionMediator.h"
#include "arcade/module/ArcadeModuleMediator.h"
#include "arcade/play/GameMediator.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "penpen/module/PenpenModule.h"
#include "penpen/module/PenpenModuleFacade.h"
#include "penpen/play/PenpenGameView.h"

namespace penpen {

class PenpenModuleJunctionMediator : public arcade::ArcadeModuleJunctionMediator {
 public:
  PenpenModuleJunctionMediator() : ArcadeModuleJunctionMediator("PenpenModuleJunctionMediator") {}
};

// Asks for the popups at the end of levels and plays.
class PenpenGameMediator : public arcade::GameMediator {
 public:
  static constexpr const char* NAME = "PenpenGameMediator";

  explicit PenpenGameMediator(common::QMView* view) : GameMediator(view, NAME) {
    using View = PenpenGameView;
    using F = PenpenModuleFacade;
    relay(View::SHOW_GAME_OVER_POPUP, F::SHOW_GAME_OVER_POPUP);
    relay(View::SHOW_LEVEL_COMPLETE_POPUP, F::SHOW_LEVEL_COMPLETE_POPUP);
    relay(View::SHOW_GAME_COMPLETE_POPUP, F::SHOW_GAME_COMPLETE_POPUP);
    on(F::START_NEXT_LEVEL, [this] { this->view<View>()->startNextLevel(); });
  }
};

// Shows those popups, and leads on from them. Each new play is paid for.
class PenpenModuleMediator : public arcade::ArcadeModuleMediator {
 public:
  static constexpr const char* NAME = "PenpenModuleMediator";

  explicit PenpenModuleMediator(const stage::Ref<PenpenModule>& module)
      : ArcadeModuleMediator(NAME, module,
                             {screen<PenpenGameMediator>(common::ViewNamesConsts::ARCADE_GAME_VIEW)}) {
    using F = PenpenModuleFacade;
    onLobbyEvent(PenpenModule::START_NEXT_LEVEL, [this] { sendNotification(F::START_NEXT_LEVEL); });
    onLobbyEvent(PenpenModule::REPLAY_BTN_CLICK, [this] { sendNotification(F::RESTART_GAME); });
    on(F::SHOW_GAME_OVER_POPUP,
       [this](const stage::Value& results) { lobby<PenpenModule>()->showGameOverPopup(results); });
    on(F::SHOW_LEVEL_COMPLETE_POPUP,
       [this](const stage::Value& results) { lobby<PenpenModule>()->showLevelCompletePopup(results); });
    on(F::SHOW_GAME_COMPLETE_POPUP, [this] { lobby<PenpenModule>()->showGameCompletePopup(); });
  }
};

}  // namespace penpen
