/*
 * Shows either the worlds or the levels of one world, and swaps the menu when the choice changes.
 * The choice lives in the shared TurtleKnockModuleVO: NONE as its world means the menu of worlds.
 * Every change is therefore written there first, and showMenu then builds the menu that fits.
 */
#include "turtleknock/screens/TurtleKnockLevelSelectView.h"

#include "common/widgets/SecondTap.h"
#include "turtleknock/records/TurtleKnockModuleVO.h"
#include "turtleknock/rules/TKSpriteConsts.h"
#include "turtleknock/screens/TKSelectMenus.h"

namespace turtleknock {

using K = TKSpriteConsts;

namespace {

TurtleKnockModuleVO& chosen() { return TurtleKnockModuleVO::getInstance(); }

}  // namespace

// The menus ask the ripper for these same keys, so a picture has to be ripped before a menu that
// uses it is built.
void TurtleKnockLevelSelectView::ripSprites() {
  spriteRipper->ripButton(art("TKWorld01Btn"), K::WORLD_01_BTN);
  spriteRipper->ripButton(art("TKWorld02Btn"), K::WORLD_02_BTN);
  spriteRipper->ripButton(art("TKWorld03Btn"), K::WORLD_03_BTN);
  spriteRipper->ripMovieClip(art("TKLevelSelectBtn"), K::LEVEL_SELECT_BTN);
  spriteRipper->ripSprite(art("TKWorldSelectProgressStar"), K::WORLD_SELECT_PROGRESS_STAR);
  spriteRipper->ripSprite(art("TKLevelSelectProgressStar"), K::LEVEL_SELECT_PROGRESS_STAR);
}

void TurtleKnockLevelSelectView::createComponents() {
  LevelSelectShell::createComponents();
  // The view listens itself and not through the menu, so the listeners outlast each swap of menus.
  addEventListener(TKWorldSelectMenu::WORLD_SELECTED, this, &TurtleKnockLevelSelectView::onWorldSelected);
  addEventListener(TKLevelSelectMenu::LEVEL_SELECTED, this, &TurtleKnockLevelSelectView::onLevelSelected);
  showMenu();
}

bool TurtleKnockLevelSelectView::isShowingLevelSelect() const {
  return chosen().worldNum != TurtleKnockModuleVO::NONE;
}

void TurtleKnockLevelSelectView::showMenu() {
  // There is no old menu on the first call, which comes from createComponents.
  if (menu_) clearSingleComponent(menu_, true);
  if (isShowingLevelSelect())
    menu_ = stage::make<TKLevelSelectMenu>(spriteRipper, chosen().worldNum);
  else
    menu_ = stage::make<TKWorldSelectMenu>(spriteRipper);
  createTitle(isShowingLevelSelect() ? "Level Select" : "World Select");
  menu_->setPosition(placeOnGround(0, 0));
  addComponent(menu_);
}

void TurtleKnockLevelSelectView::changeMenu() {
  common::SecondTap::ignore(stage());
  showMenu();
  // The menu is new, and a level tile gets its click listener only in enableMe.
  menu_->enableMe();
}

void TurtleKnockLevelSelectView::goBackToWorldMenu() {
  // Must be cleared before changeMenu, which would otherwise build the levels again.
  chosen().worldNum = TurtleKnockModuleVO::NONE;
  changeMenu();
}

void TurtleKnockLevelSelectView::onWorldSelected(const common::CustomEvent& event) {
  chosen().worldNum = event.eventBody().toInteger();
  changeMenu();
}

void TurtleKnockLevelSelectView::onLevelSelected(const common::CustomEvent& event) {
  chosen().levelNum = event.eventBody().toInteger();
  // This event carries no number, so the level has to be stored before it is sent.
  sendEvent(LEVEL_SELECTED);
}

}  // namespace turtleknock
