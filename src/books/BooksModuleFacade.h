#pragma once

#include "common/frame/QMModuleFacade.h"

namespace books {

// The core of the picture books.
class BooksModuleFacade : public common::QMModuleFacade {
 public:
  static constexpr const char* FACADE_KEY = "BooksModuleFacade.BooksModule";

  static constexpr const char* STARTUP = "BooksModuleFacade.startup";  // the BooksModule
  static constexpr const char* STARTUP_DATA_RECEIVED =
      "BooksModuleFacade.startupDataReceived";  // the book's record
  static constexpr const char* HIDE_TOOLBAR_MAIN = "BooksModuleFacade.hideToolbarMain";

  using QMModuleFacade::QMModuleFacade;

 protected:
  void initializeController() override;
};

}  // namespace books
