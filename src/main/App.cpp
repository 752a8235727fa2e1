#include "main/App.h"

#include "common/records/StartSettings.h"
#include "launcher/App1Launcher.h"
#include "main/Modules.h"

namespace app {

void open(stage::Runtime& runtime, const std::string& settingsFile) {
  if (!settingsFile.empty()) common::StartSettings::load(settingsFile);
  addModules(common::ModuleTable::getInstance());
  runtime.stage().addChild(stage::make<launcher::App1Launcher>());
}

}  // namespace app
