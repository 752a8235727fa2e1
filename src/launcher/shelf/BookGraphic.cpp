#include "launcher/shelf/BookGraphic.h"

#include "common/widgets/text/FteTextComponent.h"
#include "stage/input/PointerEvent.h"

namespace launcher {

namespace {

// In design units.
constexpr double TEXT_X_POS = 205;
constexpr double TEXT_MAX_WIDTH = 179;
constexpr double FONT_SIZE = 17;
constexpr int TEXT_MAX_LINES = 2;
constexpr double GAP = 5;
// The card on which cover and words lie.
constexpr stage::Rectangle CARD = {-5, -5, 390, 158};
constexpr double CORNER = 24;
constexpr double EDGE = 4;

constexpr std::uint32_t INK = 0x3B2A1E;
constexpr std::uint32_t PAPER = 0xFFF6E3;
constexpr std::uint32_t DARK_SAND = 0xDDBB82;

}  // namespace

BookGraphic::BookGraphic(int unscaledWidth, int unscaledHeight, const stage::Ref<common::QMComponent>& cover,
                         const stage::Value& book)
    : EmptyBox(unscaledWidth, unscaledHeight) {
  setQmMetaData(book);
  setHandCursor(true);
  drawCard(EDGE, DARK_SAND);
  drawCard(0, PAPER);
  addComponent(cover);
  const auto title = addText(book.get("title").text(), 0);
  addText("Ages " + book.get("age").text(), title->height() + GAP * scaleAmount());
  addEventListener(stage::PointerEvent::CLICK, this, &BookGraphic::onClick);
}

void BookGraphic::drawCard(double y, std::uint32_t colour) {
  const double scale = scaleAmount();
  graphics().fillRounded({CARD.x * scale, (CARD.y + y) * scale, CARD.width * scale, CARD.height * scale},
                         CORNER * scale, CORNER * scale, colour);
}

stage::Ref<common::QMComponent> BookGraphic::addText(const std::string& text, double y) {
  const auto component = stage::make<common::FteTextComponent>(0, TEXT_MAX_WIDTH, false, TEXT_MAX_LINES);
  component->createTextFromString(
      text, {.fontSize = FONT_SIZE, .fontName = common::FontConsts::CFF_GOTHAM, .fontColor = INK});
  component->setPlace(TEXT_X_POS * scaleAmount(), y);
  addComponent(component);
  return component;
}

void BookGraphic::onClick() {
  if (!locked()) sendEvent(CLICK);
}

}  // namespace launcher
