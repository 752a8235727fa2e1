#pragma once

#include "common/frame/QMModule.h"

namespace books {

// Reads a picture book aloud. Its loading popup stands before the launcher's shelf, which goes when the pages
// are there. When the child cancels, the shelf answers again.
class BooksModule : public common::QMModule {
 public:
  static constexpr const char* NAME = "BooksModule";

  BooksModule() : QMModule(NAME) {}

  void startupDataProcessComplete() override;
  void loadAssetsSuccess();
  void clearBooksProgressPopup() { booksProgressPopup_.clear(); }

 protected:
  void setupFacade() override;
  void readStartData(const stage::Value& pageParameters) override;
  void clearHolders() override;

 private:
  void onCancelAssetLoad();

  common::PopupSlot booksProgressPopup_;
};

}  // namespace books
