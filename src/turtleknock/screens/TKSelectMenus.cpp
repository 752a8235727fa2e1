/*
 * Builds the menu of worlds and the menu of a world's levels from the student's stored progress.
 * Stars and locks are read while a menu is constructed, so later progress shows only in a newly
 * built one. A click on an open world or level becomes an event with its number, and one on
 * something locked becomes a request for a popup. Both menus share the total of stars, which is
 * drawn as a row of a star and a text.
 */
#include "turtleknock/screens/TKSelectMenus.h"

#include "common/tools/QMLogger.h"
#include "common/tools/consts/ColourConsts.h"
#include "common/widgets/boxes/HBox.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "stage/input/PointerEvent.h"
#include "turtleknock/levels/TurtleKnockLevelConsts.h"
#include "turtleknock/records/TurtleKnockUserDataVO.h"
#include "turtleknock/rules/TKSpriteConsts.h"

namespace turtleknock {

using common::ButtonComponent;
using common::ColourConsts;
using common::QMAlignment;
using common::QMLogger;
using stage::PointerEvent;
using K = TKSpriteConsts;

namespace {

constexpr int MOST_STARS = 3;
// Frames 0 to 3 of the tile show that many stars, so the padlock comes right after them; with a
// higher MOST_STARS the two would collide.
constexpr int LOCKED_FRAME_NUM = 4;

struct WorldBtn {
  const char* sprite;
  double x;
};
// The order matters: a button's place in this table, counted from 1, is its world number.
constexpr WorldBtn WORLD_BTNS[] = {{K::WORLD_01_BTN, 130}, {K::WORLD_02_BTN, 402}, {K::WORLD_03_BTN, 679}};
constexpr double WORLD_Y = 324;
constexpr stage::Point TOTAL_ON_WORLD_BTN{55, 272};

constexpr int COLUMNS = 5;
constexpr stage::Point FIRST_LEVEL{188, 245};
constexpr stage::Point LEVEL_PITCH{136, 116};
constexpr stage::Point NUMBER_ON_LEVEL{14, 9};
constexpr stage::Point TOTAL_OF_LEVELS{827, 185};

TurtleKnockUserDataVO& record() { return TurtleKnockUserDataVO::getInstance(); }

// Adds up the ratings of levels 1 to levelsOf(worldNum); a world without levels gives 0.
int starsOf(int worldNum) {
  int stars = 0;
  for (int levelNum = 1; levelNum <= levelsOf(worldNum); ++levelNum)
    stars += record().retrieveLevelStarRating(worldNum, levelNum);
  return stars;
}

}  // namespace

void TKSelectMenu::createTotal(Stars stars, const char* starSprite, stage::Point place, double maxWidth,
                               double fontSize, const char* alignment) {
  const auto row = stage::make<common::HBox>(5, maxWidth);
  const auto star = stage::make<common::StaticSpriteComponent>();
  star->setupStaticSpriteComponent(pictures(), starSprite);
  // The star is added before the text so that it stands in front of it in the row.
  row->addComponent(star);
  const auto text = stage::make<common::FteTextComponent>();
  text->createTextFromString(std::to_string(stars.earned) + "/" + std::to_string(stars.available),
                             {.fontSize = fontSize,
                              .fontName = common::FontConsts::CFF_MIKADO_BOLD,
                              .fontColor = ColourConsts::ARCADE_UI_GREY});
  row->addComponent(text);
  row->applyStyle(alignment);
  row->applyStyle(QMAlignment::ALIGN_CENTRE_VERTICAL);
  row->setPosition(placeOnGround(place.x, place.y));
  // The total of a world lies over that world's button, so neither the row nor its children may
  // catch the clicks meant for the button.
  row->setTakesInput(false);
  row->setChildrenTakeInput(false);
  addComponent(row);
}

TKWorldSelectMenu::TKWorldSelectMenu(common::SpriteRipper* spriteRipper) {
  isAnimated = true;
  drawFrom(spriteRipper);
  int worldNum = 0;
  for (const WorldBtn& place : WORLD_BTNS) {
    const auto button = createButton(place.sprite, {place.x, WORLD_Y}, true);
    // Counted up before it is stored, so the first button gets 1. The click listener below reads
    // the number back from here.
    button->data = ++worldNum;
    button->setClickSoundEffectName("");
    if (record().isWorldLocked(worldNum)) button->lockMe();
    // For world 1 the total is placed at 130 + 55 = 185 and 324 + 272 = 596.
    createTotal({starsOf(worldNum), MOST_STARS * levelsOf(worldNum)}, K::WORLD_SELECT_PROGRESS_STAR,
                {place.x + TOTAL_ON_WORLD_BTN.x, WORLD_Y + TOTAL_ON_WORLD_BTN.y}, 100, 25,
                QMAlignment::ALIGN_CENTRE_HORIZONTAL);
  }
  addEventListener(ButtonComponent::CLICK_LOCKED, {this, [this] { sendEvent(SHOW_LOCKED_WORLD_POPUP); }});
  addEventListener(ButtonComponent::CLICK,
                   {this, [this](stage::Event& event) {
                      // The button's own click ends here, and what goes on from the menu is
                      // WORLD_SELECTED. The target must be a ButtonComponent, as the result of the
                      // cast is used directly.
                      event.stopPropagation();
                      sendCustomEvent(WORLD_SELECTED, dynamic_cast<ButtonComponent*>(event.target())->data);
                    }});
}

TKLevelSelectMenu::TKLevelSelectMenu(common::SpriteRipper* spriteRipper, int worldNum) {
  drawFrom(spriteRipper);
  const int levels = levelsOf(worldNum);
  // The menu is still built: the loop makes no tiles and the total reads 0/0.
  if (levels == 0) QMLogger::warning("TK - Tried to create a Level menu for an invalid World number");
  for (int i = 0; i < levels; ++i) {
    // Tiles fill rows of five, from left to right. Level 8 has i = 7, so column 7 % 5 = 2 and row
    // 7 / 5 = 1, which puts it at 188 + 2 * 136 = 460 and 245 + 116 = 361.
    const auto tile = createAnimatedSprite<TKLevelSelectComponent>(
        K::LEVEL_SELECT_BTN,
        {FIRST_LEVEL.x + i % COLUMNS * LEVEL_PITCH.x, FIRST_LEVEL.y + i / COLUMNS * LEVEL_PITCH.y});
    tile->showLevel(i + 1, record().retrieveLevelStarRating(worldNum, i + 1),
                    record().isLevelLocked(worldNum, i + 1));
  }
  createTotal({starsOf(worldNum), MOST_STARS * levels}, K::LEVEL_SELECT_PROGRESS_STAR, TOTAL_OF_LEVELS, 130,
              32, QMAlignment::ALIGN_RIGHT);
}

void TKLevelSelectComponent::showLevel(int levelNum, int stars, bool isLocked) {
  levelNum_ = levelNum;
  setName("TKLevelSelectBtn" + std::to_string(levelNum));
  // The frames are states and not a film, so the clip is stopped before one of them is picked.
  freezeAnim();
  if (isLocked) {
    lockMe();
    // Leaving here keeps the level's number off a locked tile.
    return overrideCurAnimFrame(LOCKED_FRAME_NUM);
  }
  // A rating outside 0 to 3 is only logged: the frame stays as it was and the number is still
  // written.
  if (stars >= 0 && stars <= MOST_STARS)
    overrideCurAnimFrame(stars);
  else
    QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND),
                    stage::Record{{"levelStarRating", stars}});
  createText(std::to_string(levelNum), NUMBER_ON_LEVEL.x, NUMBER_ON_LEVEL.y,
             {.fontSize = 50,
              .maxWidth = 76,
              .fontName = common::FontConsts::CFF_MIKADO_BOLD,
              .fontColor = ColourConsts::WHITE,
              .alignment = QMAlignment::ALIGN_CENTRE_HORIZONTAL});
}

// A locked tile listens too, since its click has to bring up the popup. Children take no input, so
// that the number's text doesn't catch the click in place of the tile.
void TKLevelSelectComponent::enableMe() {
  AnimatedSpriteComponent::enableMe();
  addEventListener(PointerEvent::CLICK, this, &TKLevelSelectComponent::onClick);
  setHandCursor(true);
  setChildrenTakeInput(false);
}

// Takes away the same listener that enableMe added, so the two have to name the same event and
// method.
void TKLevelSelectComponent::disableMe() {
  AnimatedSpriteComponent::disableMe();
  removeEventListener(PointerEvent::CLICK, this, &TKLevelSelectComponent::onClick);
  setHandCursor(false);
}

void TKLevelSelectComponent::onClick() {
  // The lock is looked at on each click, and a locked tile never sends its number.
  if (locked()) return sendEvent(TKLevelSelectMenu::SHOW_LOCKED_LEVEL_POPUP, true);
  sendCustomEvent(TKLevelSelectMenu::LEVEL_SELECTED, levelNum_);
}

}  // namespace turtleknock
