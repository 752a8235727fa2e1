/*
 * Checks the list of books and the shelf that shows one category of it. The shelf reads its
 * category from a shared record, so show() sets the category before it sets up the view. When a
 * book is opened, the shelf sends an event, and the fixture finds the chosen book's index in that
 * same record. The tests tap and drag at fixed points and compare the indices. Books stand in two
 * rows and count down each column first: 0 above 1, then 2 above 3.
 */
#include "launcher/shelf/BooksMenuView.h"

#include "child/driver/User.h"
#include "common/RunningApp.h"
#include "common/tools/consts/BookConsts.h"
#include "common/widgets/text/DefaultFonts.h"
#include "launcher/records/BooksMenuVO.h"
#include "launcher/shelf/BookThumbTool.h"

namespace launcher {
namespace {

using common::BookConsts;
using testing::ElementsAre;

TEST(MenuJsonTest, HasAHundredBooksWithTheirCovers) {
  // This test stands outside the fixture, so it resets the shared objects itself, before and after
  // its work.
  common::Singletons::reset();
  const stage::Runtime runtime{stage::StartOptions::driven()};
  std::vector<std::string> categories;
  std::set<std::string> covers;
  for (const stage::Value& category : MenuJson::getInstance().BOOK_MENU.get("menu").items()) {
    categories.push_back(category.get("category").text() + " " +
                         std::to_string(category.get("books").size()));
    for (const stage::Value& book : category.get("books").items()) {
      const std::string& cover = book.get("cover").text();
      covers.insert(cover);
      EXPECT_TRUE(BookThumbTool::requestImage(cover)) << cover;
      EXPECT_EQ(book.get("swf").text(), cover + ".swf");
    }
  }
  EXPECT_THAT(categories, ElementsAre("creatures 28", "disasters 16", "discoveries 11", "mysteries 10",
                                      "bizarre 10", "people 10", "sport 15"));
  // A set drops repeated covers, so 100 here means that no two of the 28 + 16 + 11 + 10 + 10 + 10
  // + 15 books share one.
  EXPECT_EQ(covers.size(), 100u);
  for (const char* unknown : {"", "whereisoctopus"}) EXPECT_FALSE(BookThumbTool::requestImage(unknown));
  common::Singletons::reset();
}

class BooksMenuViewTest : public common::RunningApp {
 protected:
  explicit BooksMenuViewTest(double width = 1024) : RunningApp(width) { common::DefaultFonts(); }
  ~BooksMenuViewTest() override { shelf->clearViewData(); }

  void show(const char* category) {
    chosen().currentCategory = MenuJson::getInstance().findCategory(category);
    shelf->setFlashVarsVO(common::FlashVarsVO::getInstance());
    shelf->addEventListener(BooksMenuView::LOAD_BOOKS_MODULE,
                            {shelf.get(), [&] { opened.push_back(indexOfBook()); }});
    runtime.stage().addChild(shelf);
    shelf->setupMe();
  }
  static BooksMenuVO& chosen() { return BooksMenuVO::getInstance(); }
  static int indexOfBook() {
    const stage::List& books = chosen().currentCategory.get("books").items();
    // A book that is not in the category gives the number of its books, an index one past the
    // last.
    return static_cast<int>(std::find(books.begin(), books.end(), chosen().currentBook) - books.begin());
  }

  stage::Ref<BooksMenuView> shelf = stage::make<BooksMenuView>();
  driver::User child{runtime};
  std::vector<int> opened;
};

TEST_F(BooksMenuViewTest, ATapOpensABookAndADragDoesNot) {
  show(BookConsts::CREATURES);
  child.click({200, 450});
  child.click({400, 700});
  EXPECT_THAT(opened, ElementsAre(0, 1));
  // A drag of 150 to the left is enough to move the shelf on by a column, so the tap that follows
  // at the first place opens book 2.
  child.drag({800, 450}, {650, 450}, 150);
  child.wait(400);
  EXPECT_EQ(opened.size(), 2u);
  child.click({200, 450});
  EXPECT_EQ(opened.back(), 2) << "the next column stands first";
}

TEST_F(BooksMenuViewTest, TheLastBookComesIntoSight) {
  show(BookConsts::DISCOVERIES);
  // More drags than the shelf needs, so this also checks that it stops at its end. The 11 books
  // fill five columns and leave book 10 alone at the top of the sixth.
  for (int i = 0; i < 8; ++i) {
    child.drag({900, 450}, {300, 450}, 150);
    child.wait(400);
  }
  child.click({800, 450});
  child.click({800, 700});
  EXPECT_THAT(opened, ElementsAre(10)) << "nothing stands below it";
}

TEST_F(BooksMenuViewTest, AfterABookTheShelfBeginsAtItsStart) {
  show(BookConsts::CREATURES);
  child.drag({900, 450}, {300, 450}, 150);
  child.wait(400);
  child.click({200, 450});
  ASSERT_GT(opened.back(), 0);
  // The old shelf has to be cleared here, because the destructor of the fixture clears only the
  // one that shelf holds by then.
  shelf->clearViewData();
  runtime.stage().removeChild(shelf);
  shelf = stage::make<BooksMenuView>();
  show(BookConsts::CREATURES);
  child.click({200, 450});
  EXPECT_EQ(opened.back(), 0);
}

class WideBooksMenuViewTest : public BooksMenuViewTest {
 protected:
  WideBooksMenuViewTest() : BooksMenuViewTest(1280) {}
};

TEST_F(WideBooksMenuViewTest, TheLastColumnEndsBesideTheRightCabinet) {
  show(BookConsts::DISASTERS);
  for (int i = 0; i < 10; ++i) {
    child.drag({1000, 450}, {400, 450}, 150);
    child.wait(400);
  }
  // The 16 books make eight columns, and the upper book of the last one is 7 * 2 = 14.
  child.click({1040, 450});
  EXPECT_THAT(opened, ElementsAre(14));
}

}  // namespace
}  // namespace launcher
