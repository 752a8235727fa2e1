#include "penpen/module/PenpenModuleMediator.h"

#include "common/tools/consts/ViewNamesConsts.h"
#include "penpen/module/PenpenModuleFacade.h"
#include "penpen/play/PenpenGameMediator.h"

namespace penpen {

using F = PenpenModuleFacade;

PenpenModuleMediator::PenpenModuleMediator(const stage::Ref<PenpenModule>& module)
    : ArcadeModuleMediator(NAME, module) {
  onLobbyEvent(PenpenModule::START_NEXT_LEVEL, [this] { sendNotification(F::START_NEXT_LEVEL); });
  onLobbyEvent(PenpenModule::REPLAY_BTN_CLICK, [this] { sendNotification(F::RESTART_GAME); });
  on(F::SHOW_GAME_OVER_POPUP,
     [this](const stage::Value& results) { lobby<PenpenModule>()->showGameOverPopup(results); });
  on(F::SHOW_LEVEL_COMPLETE_POPUP,
     [this](const stage::Value& results) { lobby<PenpenModule>()->showLevelCompletePopup(results); });
  on(F::SHOW_GAME_COMPLETE_POPUP, [this] { lobby<PenpenModule>()->showGameCompletePopup(); });
}

std::vector<PenpenModuleMediator::Screen> PenpenModuleMediator::screens() const {
  std::vector<Screen> screens = ArcadeModuleMediator::screens();
  screens.insert(screens.begin(), screen<PenpenGameMediator>(common::ViewNamesConsts::ARCADE_GAME_VIEW));
  return screens;
}

}  // namespace penpen
