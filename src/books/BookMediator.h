#pragma once

#include "books/BookView.h"
#include "common/frame/QMMediator.h"
#include "common/tools/events/CustomEvent.h"

namespace books {

// Has the book's pages loaded, and their voices when the child wants to hear them.
class BookMediator : public common::QMMediator {
 public:
  static constexpr const char* NAME = "BookMediator";

  explicit BookMediator(common::QMView* book);

  void onRegister() override;

 protected:
  void handlePopupCancelClick(const std::string& popupText) override;

 private:
  enum class Loading { NOTHING, BOOK_PAGES, ON_DEMAND_VOCALS };

  void loadVocals(const common::CustomEvent& request);
  void onLoaded();
  void onNotLoaded();

  Loading loading_ = Loading::NOTHING;
};

}  // namespace books
