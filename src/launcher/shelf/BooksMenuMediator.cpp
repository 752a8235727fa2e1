#include "launcher/shelf/BooksMenuMediator.h"

#include "launcher/App1LauncherFacade.h"
#include "launcher/shelf/BooksMenuView.h"

namespace launcher {

BooksMenuMediator::BooksMenuMediator(common::QMView* shelf) : QMMediator(NAME, shelf) {
  relay(BooksMenuView::LOAD_BOOKS_MODULE, App1LauncherFacade::LOAD_BOOKS_MODULE);
}

void BooksMenuMediator::onRegister() {
  QMMediator::onRegister();
  view<BooksMenuView>()->setupMe();
}

}  // namespace launcher
