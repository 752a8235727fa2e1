#pragma once

#include "books/BooksModule.h"
#include "common/frame/QMModuleMediator.h"

namespace books {

class BooksModuleMediator : public common::QMModuleMediator {
 public:
  static constexpr const char* NAME = "BooksModuleMediator";

  explicit BooksModuleMediator(const stage::Ref<BooksModule>& module);

 protected:
  void onStartupDataReceived(const stage::Value& book) override;
  std::vector<Screen> screens() const override;
  // Without a file the module stays, and the child comes back to the shelf or to the book.
  void handlePopupCancelClick(const std::string& popupText) override;
};

}  // namespace books
