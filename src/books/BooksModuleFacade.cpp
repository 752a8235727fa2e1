#include "books/BooksModuleFacade.h"

#include "books/BooksModuleJunctionMediator.h"
#include "books/BooksModuleMediator.h"
#include "common/frame/commands/StartupCommand.h"

namespace books {

using BooksModuleStartupCommand =
    common::StartupCommand<BooksModule, BooksModuleJunctionMediator, BooksModuleMediator>;

void BooksModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerCommand<BooksModuleStartupCommand>(STARTUP);
}

}  // namespace books
