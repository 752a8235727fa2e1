#include "sheepbounce/module/SheepBounceModuleMediator.h"

#include "common/tools/consts/ViewNamesConsts.h"
#include "sheepbounce/module/SheepBounceModuleFacade.h"
#include "sheepbounce/play/SheepBounceGameMediator.h"

namespace sheepbounce {

using F = SheepBounceModuleFacade;

SheepBounceModuleMediator::SheepBounceModuleMediator(const stage::Ref<SheepBounceModule>& module)
    : ArcadeModuleMediator(NAME, module) {
  onLobbyEvent(SheepBounceModule::RESTART_GAME, [this] { sendNotification(F::RESTART_GAME); });
  on(F::SHOW_GAME_COMPLETE_POPUP,
     [this](const stage::Value& results) { lobby<SheepBounceModule>()->showGameCompletePopup(results); });
}

std::vector<SheepBounceModuleMediator::Screen> SheepBounceModuleMediator::screens() const {
  std::vector<Screen> screens = ArcadeModuleMediator::screens();
  screens.insert(screens.begin(), screen<SheepBounceGameMediator>(common::ViewNamesConsts::ARCADE_GAME_VIEW));
  return screens;
}

}  // namespace sheepbounce
