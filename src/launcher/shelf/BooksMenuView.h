#pragma once

#include "common/tools/consts/ViewNamesConsts.h"
#include "common/widgets/QMView.h"
#include "common/widgets/lists/ScrollManager.h"

namespace launcher {

// The shelf with the books of one category, two in a column, on a strip that is dragged to and fro.
class BooksMenuView : public common::QMView {
 public:
  static constexpr const char* VIEW_NAME = common::ViewNamesConsts::BOOKS_MENU_VIEW;

  // Plain; BooksMenuVO holds the chosen book.
  static constexpr const char* LOAD_BOOKS_MODULE = "BooksMenuView.loadBooksModule";

  std::string_view viewName() const override { return VIEW_NAME; }

  // Builds the shelf of the category that BooksMenuVO holds, and enables it.
  void setupMe();

  void enable() override;
  void disable() override;
  void clearViewData() override;

 private:
  static const stage::Value& category();

  void createScroller();
  void createCategoryTitle();
  void createBooks();
  stage::Ref<common::QMComponent> createBookIcon(const stage::Value& book, const stage::Point& place);
  void onBookGraphicClick(const stage::Event& event);

  stage::Ref<common::ScrollManager> scrollManager_;
  stage::Ref<common::FixedPositionScroller> scroller_;
};

}  // namespace launcher
