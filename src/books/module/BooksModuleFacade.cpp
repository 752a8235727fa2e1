/*
 * Adds to the shared commands the one that STARTUP runs for the books, put together from the
 * module, its junction mediator and its own mediator.
 */
#include "books/module/BooksModuleFacade.h"

#include "books/module/BooksModuleJunctionMediator.h"
#include "books/module/BooksModuleMediator.h"
#include "common/specialcontroller/StartupCommand.h"

namespace books {

using BooksModuleStartupCommand =
    common::StartupCommand<BooksModule, BooksModuleJunctionMediator, BooksModuleMediator>;

void BooksModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerCommand<BooksModuleStartupCommand>(STARTUP);
}

}  // namespace books
