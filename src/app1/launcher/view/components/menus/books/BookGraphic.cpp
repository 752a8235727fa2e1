/*
 * Shows one book as a tappable box, with its cover, its title and the ages it suits. The box
 * carries the book's row as metadata and turns a pointer click into its own CLICK event, unless it
 * is locked.
 */
#include "app1/launcher/view/components/menus/books/BookGraphic.h"

#include "common/text/FteTextComponent.h"
#include "stage/input/PointerEvent.h"

namespace launcher {

namespace {

// In design units.
constexpr double TEXT_X_POS = 205;
constexpr double TEXT_MAX_WIDTH = 179;
constexpr double FONT_SIZE = 17;
constexpr int TEXT_MAX_LINES = 2;
constexpr std::uint32_t BROWN = 0x4D2814;
constexpr double GAP = 5;

}  // namespace

BookGraphic::BookGraphic(int unscaledWidth, int unscaledHeight, const stage::Ref<common::QMComponent>& cover,
                         const stage::Value& book)
    : EmptyBox(unscaledWidth, unscaledHeight) {
  setQmMetaData(book);
  setHandCursor(true);
  // The gaps between cover and words can be tapped too.
  graphics().fillRectangle({0, 0, width(), height()}, 0, 0);
  addComponent(cover);
  const auto title = addText(book.get("title").text(), 0);
  // The title's height is already scaled and only the gap is not: at scale 2, a title 40 high puts
  // this line at 40 + 5 * 2 = 50. A title of two lines thus pushes it down.
  addText("Ages " + book.get("age").text(), title->height() + GAP * scaleAmount());
  addEventListener(stage::PointerEvent::CLICK, this, &BookGraphic::onClick);
}

stage::Ref<common::QMComponent> BookGraphic::addText(const std::string& text, double y) {
  const auto component = stage::make<common::FteTextComponent>(0, TEXT_MAX_WIDTH, false, TEXT_MAX_LINES);
  component->createTextFromString(
      text, {.fontSize = FONT_SIZE, .fontName = common::FontConsts::CFF_GOTHAM, .fontColor = BROWN});
  // Only x is scaled here; y must come in scaled.
  component->setPlace(TEXT_X_POS * scaleAmount(), y);
  addComponent(component);
  return component;
}

void BookGraphic::onClick() {
  if (!locked()) sendEvent(CLICK);
}

}  // namespace launcher
