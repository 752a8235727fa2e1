#include "customspelling/module/CustomSpellingModuleFacade.h"

#include "customspelling/module/CustomSpellingModuleJunctionMediator.h"
#include "customspelling/module/CustomSpellingModuleMediator.h"
#include "customspelling/requests/CSDataController.h"
#include "customspelling/requests/CSRequest.h"

namespace customspelling {

void CustomSpellingModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerStartup<CustomSpellingModule, CustomSpellingModuleJunctionMediator, CustomSpellingModuleMediator>(
      STARTUP);
  for (const CSRequest& request : CSRequest::all()) registerCommand<CSDataController>(request.notification);
}

}  // namespace customspelling
