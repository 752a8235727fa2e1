/*
 * Lays out a tile as a picture and a column of words with the trophy below. Derived classes
 * reserve places in the column with addText() and fill them with describe(), at once or when their
 * data comes. Each describe() may move the trophy down, so the texts can be filled in any order.
 */
#include "launcher/menu/tiles/ExerciseTile.h"

#include <algorithm>

#include "common/tools/consts/ColourConsts.h"

namespace launcher {

namespace {

// In design units
constexpr double TITLE_WIDTH = 179;
constexpr double DESCRIPTION_FONT_SIZE = 12;
// The highest place of the trophy; describe() moves it only downwards from here.
constexpr double TROPHY_Y = 105;

}  // namespace

ExerciseTile::ExerciseTile(common::SpriteRipper* spriteRipper, std::string_view picture,
                           const std::string& title, double textX)
    : EmptyBox(WIDTH, HEIGHT),
      textX_(textX),
      graphicBtn_(stage::make<common::AnimatedSpriteComponent>()),
      trophy_(stage::make<TrophyComponent>()) {
  // The gaps are part of the tile too.
  graphics().fillRectangle({0, 0, width(), height()}, 0, 0);
  if (!picture.empty()) graphicBtn_->setupAnimatedSpriteComponent(spriteRipper, picture);
  addComponent(graphicBtn_);
  // The title gets its words here already, so that derived constructors can place their texts by
  // its height.
  titleText_ = addText(0, 2);
  titleText_->createTextFromString(
      title, {.fontSize = 15, .maxWidth = TITLE_WIDTH, .fontName = common::FontConsts::CFF_GOTHAM});
  trophy_->setupTrophyComponent(spriteRipper);
  trophy_->setPlace(textX_ * scaleAmount(), TROPHY_Y * scaleAmount());
  addComponent(trophy_);
}

// Only the x is scaled here; the caller passes a y that is scaled already.
stage::Ref<common::FteTextComponent> ExerciseTile::addText(double y, int maxLines) {
  const auto text = stage::make<common::FteTextComponent>(0, 0, false, maxLines);
  text->setPlace(textX_ * scaleAmount(), y);
  addComponent(text);
  return text;
}

void ExerciseTile::describe(common::FteTextComponent& text, const std::string& words) {
  text.createTextFromString(words, {.fontSize = DESCRIPTION_FONT_SIZE,
                                    .maxWidth = TITLE_WIDTH,
                                    .fontName = common::FontConsts::CFF_GOTHAM,
                                    .fontColor = common::ColourConsts::APP1_MENU_BROWN});
  // The trophy keeps the lowest place that any text has needed. At a scale of 1, a text at 60 with
  // a height of 50 moves it from 105 to 110, and a shorter one afterwards leaves it there.
  trophy_->setY(std::max(trophy_->y(), text.y() + text.height()));
}

}  // namespace launcher
