#include "books/BooksModule.h"
#include "launcher/records/BooksMenuVO.h"
#include "main/modules/Rows.h"

namespace app {

Row books() {
  using ::books::BooksModule;
  return {.lobbyName = BooksModule::NAME,
          .create = create<BooksModule>,
          .loadNotification = F::LOAD_BOOKS_MODULE,
          .startMessage = P::S2M_SEND_BOOK_MODULE_STARTUP_DATA,
          .startData = [] { return launcher::BooksMenuVO::getInstance().currentBook; },
          .exits = {{P::M2S_EXIT_BOOKS_MODULE, F::LOAD_BOOKS_MENU}},
          .toolbar = Row::Toolbar::UNCHANGED};
}

}  // namespace app
