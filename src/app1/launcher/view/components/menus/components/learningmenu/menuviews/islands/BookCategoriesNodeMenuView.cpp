/*
 * Shows an island for each category of picture books and opens the books menu for the one
 * selected. A selection leads from the island's index to a key, from the key to the category in
 * the menu JSON, and from there into BooksMenuVO, where the receiver of the event finds it.
 */
#include "learningmenu/menuviews/islands/BookCategoriesNodeMenuView.h"

#include "app1/launcher/model/vo/BooksMenuVO.h"
#include "app1/launcher/view/components/menus/books/MenuJson.h"
#include "common/consts/BookConsts.h"
#include "common/tools/QMLogger.h"

namespace launcher {

using common::BookConsts;

namespace {

// The key must be spelled as the menu JSON has it, since findCategory() is asked for exactly this
// text.
struct Category {
  const char* key;
  const char* island;
  const char* label;
};
// Row and island share their index: selecting the third island, index 2, looks up DISCOVERIES. A
// new row therefore needs no other change here, but islands must be created in this order.
constexpr Category CATEGORIES[] = {
    {BookConsts::CREATURES, "BookCategoriesNodeMenuView.CreaturesIsland",
     "BookCategoriesNodeMenuView.CreaturesLabel"},
    {BookConsts::DISASTERS, "BookCategoriesNodeMenuView.DisastersIsland",
     "BookCategoriesNodeMenuView.DisastersLabel"},
    {BookConsts::DISCOVERIES, "BookCategoriesNodeMenuView.DiscoveriesIsland",
     "BookCategoriesNodeMenuView.DiscoveriesLabel"},
    {BookConsts::MYSTERIES, "BookCategoriesNodeMenuView.MysteriesIsland",
     "BookCategoriesNodeMenuView.MysteriesLabel"},
    {BookConsts::BIZARRE, "BookCategoriesNodeMenuView.BizarreIsland",
     "BookCategoriesNodeMenuView.BizarreLabel"},
    {BookConsts::PEOPLE, "BookCategoriesNodeMenuView.PeopleIsland", "BookCategoriesNodeMenuView.PeopleLabel"},
    {BookConsts::SPORT, "BookCategoriesNodeMenuView.SportIsland", "BookCategoriesNodeMenuView.SportLabel"},
};

}  // namespace

void BookCategoriesNodeMenuView::populateView() {
  for (const Category& category : CATEGORIES)
    createFloatingIslandSelectionComponent(category.island, category.label);
  showIslands();
}

void BookCategoriesNodeMenuView::onFloatingIslandSelected(int index) {
  const std::string key = CATEGORIES[index].key;
  const stage::Value category = MenuJson::getInstance().findCategory(key);
  // A missing category only leaves a warning: the previous currentCategory stays and no menu is
  // loaded.
  if (category.isNone())
    return common::QMLogger::warning("The category, '" + key +
                                     "', could not be found in the menu JSON. Check your capitalisation and "
                                     "spelling.");
  // Set before the event, which carries no category itself.
  BooksMenuVO::getInstance().currentCategory = category;
  sendEvent(LOAD_BOOKS_MENU);
}

}  // namespace launcher
