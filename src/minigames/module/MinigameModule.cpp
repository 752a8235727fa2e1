#include "minigames/module/MinigameModule.h"

#include "common/tools/ArrayTool.h"
#include "common/tools/QMLogger.h"
#include "minigames/module/MinigameClassNameRetriever.h"
#include "minigames/module/MinigameModuleFacade.h"
#include "minigames/module/MinigameModuleVO.h"

namespace minigames {

using common::MinigameConsts;

void MinigameModule::setupFacade() { startCore<MinigameModuleFacade>(MinigameModuleFacade::FACADE_KEY); }

void MinigameModule::readStartData(const stage::Value& pageParameters) {
  if (pageParameters.has("gameID"))
    MinigameModuleVO::getInstance().populateVO(pageParameters.get("gameID").toInteger());
}

void MinigameModule::startupDataProcessComplete() {
  QMModule::startupDataProcessComplete();
  createMinigameView();
}

void MinigameModule::createMinigameView() {
  MinigameModuleVO& minigame = MinigameModuleVO::getInstance();
  if (minigame.gameID() == MinigameConsts::ID_RANDOM_GAME)
    minigame.populateVO(common::ArrayTool::chooseRandomElement(MinigameConsts::GAME_OBJS_ARRAY).gameId);
  if (const stage::Ref<MinigameShell> view = MinigameClassNameRetriever::retrieveClass(minigame.gameID()))
    return createCurView(view);
  common::QMLogger::error(
      common::QMError("That minigame does not exist yet!! wait for it to be made (or make it)"));
}

bool MinigameModule::isPlaying() const {
  const auto* game = dynamic_cast<const MinigameShell*>(curView());
  return game && game->isPlaying();
}

}  // namespace minigames
