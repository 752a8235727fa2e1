#include "books/BooksModuleMediator.h"

#include "books/BookMediator.h"
#include "books/BooksModuleFacade.h"
#include "books/BooksModuleVO.h"
#include "common/records/ErrorVO.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/ViewNamesConsts.h"

namespace books {

using F = BooksModuleFacade;

BooksModuleMediator::BooksModuleMediator(const stage::Ref<BooksModule>& module)
    : QMModuleMediator(NAME, module, F::STARTUP_DATA_RECEIVED) {
  on(F::LOAD_ASSETS_SUCCESS, [this] {
    lobby<BooksModule>()->loadAssetsSuccess();
    sendNotification(F::HIDE_TOOLBAR_MAIN);
  });
  onOk(common::PopupConsts::ASSET_LOAD_FROM_LOCAL_STORAGE_ERROR,
       [this] { lobby<BooksModule>()->clearBooksProgressPopup(); });
}

void BooksModuleMediator::onStartupDataReceived(const stage::Value& book) {
  BooksModuleVO::getInstance().book = book;
  QMModuleMediator::onStartupDataReceived(book);
}

std::vector<BooksModuleMediator::Screen> BooksModuleMediator::screens() const {
  return {screen<BookMediator>(common::ViewNamesConsts::BOOK_VIEW)};
}

void BooksModuleMediator::handlePopupCancelClick(const std::string& popupText) {
  if (!common::ErrorVO::getInstance().isFilePopup(popupText))
    return QMModuleMediator::handlePopupCancelClick(popupText);
  sendNotification(F::CANCEL_ASSET_LOADING);
  lobby<BooksModule>()->clearBooksProgressPopup();
}

}  // namespace books
