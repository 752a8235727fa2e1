#include "launcher/App1LauncherJunctionMediator.h"

#include "common/frame/ModuleTable.h"
#include "common/frame/pipes/PipeAwareModuleConsts.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/ExerciseConsts.h"
#include "common/tools/consts/SubjectConsts.h"
#include "launcher/App1LauncherFacade.h"
#include "launcher/records/App1LauncherVO.h"

namespace launcher {

using F = App1LauncherFacade;
using P = common::PipeAwareModuleConsts;
using common::ModuleRow;
using common::ModuleTable;
using common::SharedMasterExerciseVO;
using common::SubjectConsts;

App1LauncherJunctionMediator::App1LauncherJunctionMediator() : QMLauncherJunctionMediator(NAME) {
  addIncoming({nullptr, P::M2S_SHOW_TOOLBAR_MAIN, F::TOOLBAR_MAIN_SHOW});
  addIncoming({nullptr, P::M2S_HIDE_TOOLBAR_MAIN, F::TOOLBAR_MAIN_HIDE});
  for (const ModuleRow& module : ModuleTable::getInstance().rows()) {
    for (const ModuleRow::Exit& exit : module.exits) addIncoming({nullptr, exit.message, exit.notification});
    on(F::sendStartupData(module.lobbyName), [this, &module] {
      sendMessageToModule(module.startMessage, module.startData ? module.startData() : stage::Value());
    });
  }
}

void App1LauncherJunctionMediator::handlePipeMessage(const mvc::PipeMessage& message) {
  if (message.type == P::M2S_REPEAT_EXERCISE) return repeatExercise();
  if (message.type == P::M2S_INCOMPLETE_TASK_COUNT)
    return App1LauncherVO::getInstance().setIncompleteTaskCount(message.body.toInteger());
  if (message.type == P::M2S_LAUNCH_CUSTOM_SPELLING_GAME) return launchCustomSpellingGame(message.body);
  QMLauncherJunctionMediator::handlePipeMessage(message);
}

void App1LauncherJunctionMediator::repeatExercise() {
  SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
  exercise.clearExeData();
  if (const ModuleRow* player = ModuleTable::getInstance().findPlaying(exercise.subject))
    return sendNotification(player->loadNotification);
  common::QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND),
                          stage::Record{{"subject", exercise.subject}});
}

void App1LauncherJunctionMediator::launchCustomSpellingGame(const stage::Value& game) {
  SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
  exercise.customSpellingListId = game.get("listId").toText();
  exercise.setCustom_spelling(game.get("words"));
  exercise.spellingGameId = game.get("gameId").toInteger();
  exercise.subject = SubjectConsts::SPELLING;
  exercise.scoreType = common::ExerciseConsts::CUSTOM_SPELLING;
  sendNotification(F::LOAD_SPELLING_MODULE);
}

}  // namespace launcher
