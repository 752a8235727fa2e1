#include "books/BooksModule.h"

#include "books/BookView.h"
#include "books/BooksModuleFacade.h"
#include "books/BooksModuleVO.h"
#include "common/tools/BooleanTool.h"
#include "common/tools/QMJson.h"
#include "common/tools/QMLogger.h"
#include "common/widgets/popups/BooksProgressPopup.h"

namespace books {

using common::BooksProgressPopup;

namespace {

stage::Value readBook(const std::string& json) {
  try {
    return common::QMJson::parse(json);
  } catch (const stage::JsonError& fault) {
    common::QMLogger::error(common::QMError("The book's record cannot be read"),
                            stage::Record{{"info", fault.what()}});
    return {};
  }
}

}  // namespace

void BooksModule::setupFacade() { startCore<BooksModuleFacade>(BooksModuleFacade::FACADE_KEY); }

void BooksModule::readStartData(const stage::Value& pageParameters) {
  BooksModuleVO& record = BooksModuleVO::getInstance();
  record.book = readBook(pageParameters.get("bookJSON").text());
  record.isQuest =
      pageParameters.has("isQuest") && common::BooleanTool::toBoolean(pageParameters.get("isQuest"));
}

void BooksModule::startupDataProcessComplete() {
  optOutOfClearParentViews = true;
  QMModule::startupDataProcessComplete();
  booksProgressPopup_.open(stage::make<BooksProgressPopup>(), popupHolder)
      ->addEventListener(BooksProgressPopup::CANCEL_ASSET_LOAD, this, &BooksModule::onCancelAssetLoad);
  createCurView(stage::make<BookView>());
}

void BooksModule::onCancelAssetLoad() {
  clearBooksProgressPopup();
  cancelAssetLoading();
}

void BooksModule::loadAssetsSuccess() {
  clearViewsFromParentLauncher();
  clearBooksProgressPopup();
}

void BooksModule::clearHolders() {
  clearBooksProgressPopup();
  QMModule::clearHolders();
}

}  // namespace books
