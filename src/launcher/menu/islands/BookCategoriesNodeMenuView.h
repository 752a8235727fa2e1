#pragma once

#include <array>

#include "launcher/menu/islands/FloatingIslandMenuView.h"

namespace launcher {

// The categories of the picture books.
class BookCategoriesNodeMenuView : public FloatingIslandMenuView {
 public:
  // Plain; BooksMenuVO holds the chosen category.
  static constexpr const char* LOAD_BOOKS_MENU = "BookCategoriesNodeMenuView.LoadBooksMenu";

  static constexpr const char* ASSET_ID = "BookCategoriesNodeMenuView.";
  // The clips of a category's island and label, as "CreaturesIsland". The menu's ripper has them behind
  // ASSET_ID.
  static std::array<std::string, 2> clipsOf(std::string_view category);

  using FloatingIslandMenuView::FloatingIslandMenuView;

 protected:
  void populateView() override;
  void onFloatingIslandSelected(int index) override;
};

}  // namespace launcher
