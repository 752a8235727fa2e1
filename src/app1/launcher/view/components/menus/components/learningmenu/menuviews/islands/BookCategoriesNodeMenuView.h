#pragma once

#include "learningmenu/menuviews/islands/FloatingIslandMenuView.h"

namespace launcher {

// The categories of the picture books.
class BookCategoriesNodeMenuView : public FloatingIslandMenuView {
 public:
  // Plain; BooksMenuVO holds the chosen category.
  static constexpr const char* LOAD_BOOKS_MENU = "BookCategoriesNodeMenuView.LoadBooksMenu";

  using FloatingIslandMenuView::FloatingIslandMenuView;

 protected:
  void populateView() override;
  void onFloatingIslandSelected(int index) override;
};

}  // namespace launcher
