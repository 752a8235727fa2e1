#include "launcher/shelf/BooksMenuView.h"

#include "common/records/FlashVarsVO.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/BookConsts.h"
#include "common/widgets/pictures/AnimatedSpriteComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "launcher/records/BooksMenuVO.h"
#include "launcher/shelf/BookGraphic.h"
#include "launcher/shelf/BookThumbTool.h"
#include "stage/values/Text.h"

namespace launcher {

using common::BookConsts;
using common::FixedPositionScroller;

namespace {

// Has a frame for each category.
constexpr const char* CATEGORY_TITLE = "BooksMenuView.CategoryTitle";

// In design units.
constexpr stage::Point TITLE = {95, 205};
constexpr stage::Rectangle WINDOW = {90, 385, 850, 400};
constexpr stage::Rectangle DRAG_AREA = {128, 340, 1024, 400};
constexpr stage::Point FIRST_BOOK = {100, 393};
constexpr double COLUMN = 400;
constexpr double ROW = 215;
constexpr int BOOKS_IN_COLUMN = 2;
constexpr int BOOK_WIDTH = 385;
constexpr int BOOK_HEIGHT = 175;
// So that the lower row ends above the edge of the screen.
constexpr double COVER_SCALE = 0.87;
// Where the last book's right edge comes to rest.
constexpr double END_OF_SHELF = 924;

}  // namespace

const stage::Value& BooksMenuView::category() { return BooksMenuVO::getInstance().currentCategory; }

void BooksMenuView::setupMe() {
  createBackground(art("BookBackground"));
  createScroller();
  createCategoryTitle();
  createBooks();
  enable();
}

void BooksMenuView::createScroller() {
  const double scale = scaleAmount();
  const double left = flashVarsVO->isIOS() ? 0 : DRAG_AREA.x;
  scroller_ = stage::make<FixedPositionScroller>(
      FixedPositionScroller::Direction::HORIZONTAL_SCROLLING,
      stage::Rectangle{left * scale, DRAG_AREA.y * scale, DRAG_AREA.width * scale, DRAG_AREA.height * scale});
  scrollManager_ = stage::make<common::ScrollManager>(this);
  scrollManager_->addScroller(scroller_);
}

void BooksMenuView::createCategoryTitle() {
  const std::string key = stage::text::lowerCase(category().get("category").text());
  const auto place = std::find(std::begin(BookConsts::CATEGORIES), std::end(BookConsts::CATEGORIES), key);
  if (place == std::end(BookConsts::CATEGORIES))
    return common::QMLogger::warning("Warning - Switch not found - '" + key +
                                     "'. Make sure you check your capitalisation and spelling");
  const auto title = createAnimatedSprite(CATEGORY_TITLE, art("CategoryTitle"), TITLE.x, TITLE.y);
  title->overrideCurAnimFrame(static_cast<int>(place - std::begin(BookConsts::CATEGORIES)));
  title->freezeAnim();
}

void BooksMenuView::createBooks() {
  const auto strip = stage::make<stage::Container>();
  const auto window = stage::make<stage::Container>();
  const stage::Point corner = translatePoint(WINDOW.x, WINDOW.y);
  window->graphics().fillRectangle(
      {corner.x, corner.y, WINDOW.width * scaleAmount(), WINDOW.height * scaleAmount()}, 0);
  addChild(window);
  addChild(strip);
  strip->setMask(window);

  std::vector<double> columns;
  double end = 0;
  int count = 0;
  for (const stage::Value& book : category().get("books").items()) {
    const int column = count / BOOKS_IN_COLUMN;
    const int row = count % BOOKS_IN_COLUMN;
    const auto icon = createBookIcon(book, {FIRST_BOOK.x + column * COLUMN, FIRST_BOOK.y + row * ROW});
    strip->addChild(icon);
    scroller_->addComponent(icon);
    if (row == 0) columns.push_back(column * COLUMN * scaleAmount());
    end = icon->x() + icon->width();
    ++count;
  }
  // The last column has come into sight before it could stand first.
  if (!columns.empty()) columns.pop_back();
  scroller_->enableSnapping(columns);
  // A few books are no way to go.
  scroller_->setContentWidth(std::max(0.0, end - translatePoint(END_OF_SHELF, 0).x));
}

stage::Ref<common::QMComponent> BooksMenuView::createBookIcon(const stage::Value& book,
                                                              const stage::Point& place) {
  const std::string& cover = book.get("cover").text();
  spriteRipper->ripSprite(BookThumbTool::requestImage(cover), cover, COVER_SCALE, COVER_SCALE);
  const auto picture = stage::make<common::StaticSpriteComponent>();
  picture->setupStaticSpriteComponent(spriteRipper, cover);
  const auto icon = stage::make<BookGraphic>(BOOK_WIDTH, BOOK_HEIGHT, picture, book);
  icon->setPosition(translatePoint(place.x, place.y));
  return icon;
}

void BooksMenuView::enable() {
  QMView::enable();
  if (scrollManager_) scrollManager_->enable();
  addEventListener(BookGraphic::CLICK, this, &BooksMenuView::onBookGraphicClick);
}

void BooksMenuView::disable() {
  QMView::disable();
  if (scrollManager_) scrollManager_->disable();
  removeEventListener(BookGraphic::CLICK, this, &BooksMenuView::onBookGraphicClick);
}

void BooksMenuView::onBookGraphicClick(const stage::Event& event) {
  BooksMenuVO::getInstance().currentBook = dynamic_cast<BookGraphic*>(event.target())->qmMetaData();
  sendEvent(LOAD_BOOKS_MODULE);
}

void BooksMenuView::clearViewData() {
  QMView::clearViewData();
  scrollManager_ = nullptr;
  scroller_ = nullptr;
}

}  // namespace launcher
