#include "books/BookMediator.h"

#include "books/BooksModuleFacade.h"
#include "books/BooksModuleVO.h"
#include "common/records/ErrorVO.h"
#include "common/records/FlashVarsVO.h"
#include "common/records/UserVO.h"
#include "common/tools/consts/BookConsts.h"
#include "common/tools/consts/FileConsts.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/SoundConsts.h"
#include "common/tools/files/QMFileAssetGenerator.h"

namespace books {

using F = BooksModuleFacade;
using common::BookConsts;
using common::FileConsts;

namespace {

stage::Ref<common::FileAsset> makeFile(const std::string& name, const char* group, const std::string& key,
                                       bool convertToLowercase) {
  return common::QMFileAssetGenerator::generateFileAsset(name, group, common::UserVO::getInstance().lang(),
                                                         common::FlashVarsVO::getInstance().appPath(), key,
                                                         convertToLowercase);
}

}  // namespace

BookMediator::BookMediator(common::QMView* book) : QMMediator(NAME, book) {
  relay(BookView::EXIT_BOOK, F::EXIT_MODULE);
  relay(BookView::SHOW_INSTRUCTION_POPUP, F::SHOW_TIP_POPUP, BookConsts::INSTR_TEXT);
  book->addEventListener(BookView::CONTINUE_BOOK, {this, [this] {
                                                     if (!BooksModuleVO::getInstance().isQuest)
                                                       sendNotification(F::EXIT_MODULE);
                                                   }});
  book->addEventListener(BookView::REQUEST_PAGE_VOCALS, this, &BookMediator::loadVocals);
  on(F::LOAD_ASSETS_SUCCESS, [this] { onLoaded(); });
  onOk(BookConsts::INSTR_TEXT, [this] { view<BookView>()->stopPageVocals(); });
  onOk(common::PopupConsts::ASSET_LOAD_FROM_LOCAL_STORAGE_ERROR, [this] { onNotLoaded(); });
}

void BookMediator::onRegister() {
  QMMediator::onRegister();
  loading_ = Loading::BOOK_PAGES;
  if (BooksModuleVO::getInstance().isQuest)
    sendNotification(F::ADD_SINGLE_ASSET_TO_LOAD_QUEUE,
                     makeFile(std::string(BookConsts::BASE_URL_INSTR) + ".mp3", FileConsts::FILE_GROUP_INSTR,
                              common::SoundConsts::SA_BOOK_INSTRUCTION, true));
  const std::string& pages = BooksModuleVO::getInstance().book.get("swf").text();
  sendNotification(F::ADD_SINGLE_ASSET_TO_LOAD_QUEUE,
                   makeFile(pages, FileConsts::FILE_GROUP_BOOK_SWF, pages, false));
  sendNotification(F::START_ASSET_LOAD_QUEUE);
}

void BookMediator::loadVocals(const common::CustomEvent& request) {
  // Those of the page before are on their way; then the view asks again.
  if (loading_ != Loading::NOTHING) return;
  loading_ = Loading::ON_DEMAND_VOCALS;
  sendNotification(F::ADD_MULTIPLE_ASSETS_TO_LOAD_QUEUE, request.eventBody());
  sendNotification(F::START_ASSET_LOAD_QUEUE);
}

void BookMediator::onLoaded() {
  const Loading loaded = std::exchange(loading_, Loading::NOTHING);
  if (loaded == Loading::BOOK_PAGES) view<BookView>()->setupMe();
  if (loaded == Loading::ON_DEMAND_VOCALS) view<BookView>()->playDownloadedPageVocals();
}

void BookMediator::onNotLoaded() {
  if (std::exchange(loading_, Loading::NOTHING) == Loading::ON_DEMAND_VOCALS)
    view<BookView>()->stopPageVocals();
}

void BookMediator::handlePopupCancelClick(const std::string& popupText) {
  if (common::ErrorVO::getInstance().isFilePopup(popupText)) onNotLoaded();
}

}  // namespace books
