#pragma once

#include "books/BooksModuleFacade.h"
#include "common/frame/QMModuleJunctionMediator.h"
#include "common/frame/pipes/PipeAwareModuleConsts.h"

namespace books {

class BooksModuleJunctionMediator : public common::QMModuleJunctionMediator {
 public:
  static constexpr const char* NAME = "BooksModuleJunctionMediator";

  BooksModuleJunctionMediator()
      : QMModuleJunctionMediator(NAME, {P::S2M_SEND_BOOK_MODULE_STARTUP_DATA,
                                        BooksModuleFacade::STARTUP_DATA_RECEIVED, P::M2S_EXIT_BOOKS_MODULE}) {
    addOutgoing({BooksModuleFacade::HIDE_TOOLBAR_MAIN, P::M2S_HIDE_TOOLBAR_MAIN, nullptr});
  }

 private:
  using P = common::PipeAwareModuleConsts;
};

}  // namespace books
