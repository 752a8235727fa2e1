#include "launcher/menu/islands/BookCategoriesNodeMenuView.h"

#include "common/tools/QMLogger.h"
#include "common/tools/consts/BookConsts.h"
#include "launcher/records/BooksMenuVO.h"
#include "launcher/shelf/MenuJson.h"
#include "stage/values/Text.h"

namespace launcher {

using common::BookConsts;

std::array<std::string, 2> BookCategoriesNodeMenuView::clipsOf(std::string_view category) {
  const std::string name = stage::text::upperCase(category.substr(0, 1)) + std::string(category.substr(1));
  return {name + "Island", name + "Label"};
}

void BookCategoriesNodeMenuView::populateView() {
  for (const char* category : BookConsts::CATEGORIES) {
    const auto [island, label] = clipsOf(category);
    createFloatingIslandSelectionComponent(ASSET_ID + island, ASSET_ID + label);
  }
  updateIslandPositions(false);
}

void BookCategoriesNodeMenuView::onFloatingIslandSelected(int index) {
  const std::string key = BookConsts::CATEGORIES[index];
  const stage::Value category = MenuJson::getInstance().findCategory(key);
  if (category.isNone())
    return common::QMLogger::warning("The category, '" + key +
                                     "', could not be found in the menu JSON. Check your capitalisation and "
                                     "spelling.");
  BooksMenuVO::getInstance().currentCategory = category;
  sendEvent(LOAD_BOOKS_MENU);
}

}  // namespace launcher
