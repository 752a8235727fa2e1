#include "customspelling/module/CustomSpellingModuleFacade.h"

#include "common/frame/commands/StartupCommand.h"
#include "customspelling/module/CustomSpellingModuleJunctionMediator.h"
#include "customspelling/module/CustomSpellingModuleMediator.h"
#include "customspelling/requests/CSDataController.h"
#include "customspelling/requests/CSRequest.h"

namespace customspelling {

using CustomSpellingModuleStartupCommand =
    common::StartupCommand<CustomSpellingModule, CustomSpellingModuleJunctionMediator,
                           CustomSpellingModuleMediator>;

void CustomSpellingModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerCommand<CustomSpellingModuleStartupCommand>(STARTUP);
  for (const CSRequest& request : CSRequest::all()) registerCommand<CSDataController>(request.notification);
}

}  // namespace customspelling
