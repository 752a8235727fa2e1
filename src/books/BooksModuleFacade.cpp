#include "books/BooksModuleFacade.h"

#include "books/BooksModuleJunctionMediator.h"
#include "books/BooksModuleMediator.h"

namespace books {

void BooksModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerStartup<BooksModule, BooksModuleJunctionMediator, BooksModuleMediator>(STARTUP);
}

}  // namespace books
