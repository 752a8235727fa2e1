/*
 * Builds the popup in two steps. buildViewTemplate() makes the background, the cross and the four
 * tabs; populateView() needs those tabs, and adds the titles and one pane for each group of games.
 * Tab and pane of a group share an index, and showGroup() sets the state of both from it. A choice
 * goes through switchTo(), which also stores it outside the popup.
 */
#include "launcher/menu/spellinglaunch/SpellingNodeLaunchView.h"

#include <algorithm>

#include "launcher/menu/spellinglaunch/SpellingGameNodeHorizontalScrollPaneComponent.h"
#include "launcher/records/FreeLearningMenuVO.h"
#include "stage/input/PointerEvent.h"

namespace launcher {

namespace {

constexpr const char* SPELLING_LAUNCH_BACKGROUND_NAME = "SpellingNodeLaunchView.SpellingLaunchBackgroundName";
// In the order of the node's child groups: the tab at index i opens the pane at index i. There
// must be one name for each of the GROUPS tabs.
constexpr const char* TAB_NAMES[] = {
    "SpellingNodeLaunchView.SpellingAlphaBtnName",
    "SpellingNodeLaunchView.SpellingWordBtnName",
    "SpellingNodeLaunchView.SpellingSpellBtnName",
    "SpellingNodeLaunchView.SpellingMiscBtnName",
};
// The values are frame numbers in the clips of the tabs.
enum TabFrame { NORMAL, SELECTED };

// In design units
constexpr stage::Point FIRST_TAB = {92, 280};
constexpr double TAB_STEP = 212;
constexpr stage::Point CLOSE_BUTTON = {795, 167};
constexpr stage::Point PARENT_TITLE = {92, 210};
constexpr stage::Point GRANDPARENT_TITLE = {92, 230};
constexpr double TITLE_WIDTH = 400;
constexpr stage::Point GAMES = {108, 355};

}  // namespace

// A start index outside 0 to 3, such as -1 or 4, becomes 0. Whether the node has that many groups
// is checked later, in populateView().
SpellingNodeLaunchView::SpellingNodeLaunchView(const stage::Ref<NoDataMenuNode>& node,
                                               common::SpriteRipper* spriteRipper, int startIndex)
    : NodeMenuView(node, spriteRipper), index_(startIndex >= 0 && startIndex < GROUPS ? startIndex : 0) {}

// Each picture goes into the ripper under the name by which buildViewTemplate() asks for it, so
// this has to come before a popup is built with that ripper.
void SpellingNodeLaunchView::rip(common::SpriteRipper& spriteRipper) {
  spriteRipper.ripSprite(art(SPELLING_LAUNCH_BACKGROUND_NAME), SPELLING_LAUNCH_BACKGROUND_NAME);
  spriteRipper.ripMovieClip(art(SPELLING_CLOSE_BTN_NAME), SPELLING_CLOSE_BTN_NAME);
  for (const char* name : TAB_NAMES) spriteRipper.ripMovieClip(art(name), name);
}

void SpellingNodeLaunchView::buildViewTemplate() {
  // What lies beneath is not touched.
  createBackground(SPELLING_LAUNCH_BACKGROUND_NAME)->setTakesInput(true);
  const auto closeBtn = createStillButton(SPELLING_CLOSE_BTN_NAME, CLOSE_BUTTON.x, CLOSE_BUTTON.y);
  closeBtn->setHandCursor(true);
  closeBtn->addEventListener(stage::PointerEvent::CLICK, this,
                             &SpellingNodeLaunchView::onQuitSpellingLaunchMenu);
  for (int i = 0; i < GROUPS; ++i)
    tabs_[i] = createStillButton(TAB_NAMES[i], FIRST_TAB.x + TAB_STEP * i, FIRST_TAB.y);
  // Without panes this only marks the tab. It isn't switchTo(), so the stored choice stays as it
  // is until the groups are known.
  showGroup(index_);
}

stage::Ref<common::AnimatedSpriteComponent> SpellingNodeLaunchView::createStillButton(const char* spriteName,
                                                                                      double x, double y) {
  const auto button = createAnimatedSprite(spriteName, {x, y});
  button->setName(spriteName);
  // The clip must not run by itself: the frames of a tab are its states, and showGroup() picks
  // one.
  button->isAnimated = false;
  return button;
}

void SpellingNodeLaunchView::populateView() {
  // The node has to stand at least two levels deep, since the titles are those of its parent and
  // grandparent. The grandparent's is the larger one, and stands 20 design units lower.
  const DataMenuNode* parent = node()->parent();
  createTitle(parent->title(), 15, PARENT_TITLE);
  createTitle(parent->parent()->title(), 25, GRANDPARENT_TITLE);
  // All panes lie at the same place, and showGroup() leaves one of them visible.
  for (const auto& group : node()->childNodes()) {
    const auto games = stage::make<SpellingGameNodeHorizontalScrollPaneComponent>(pictures(), *group);
    games->setPosition(translatePoint(GAMES.x, GAMES.y, false));
    addComponent(games);
    scrollPaneAr_.push_back(games);
  }
  // The smaller of the two numbers keeps tabs and groups in step: with two groups, tabs 0 and 1
  // are shown and tabs 2 and 3 are hidden.
  const int groups = std::min(GROUPS, static_cast<int>(scrollPaneAr_.size()));
  for (int i = 0; i < GROUPS; ++i) {
    tabs_[i]->setVisible(i < groups);
    tabs_[i]->setHandCursor(true);
    // The tabs react only from here on, when there are panes to switch between. The index is
    // captured by value, because the loop's variable is gone by the time of a click.
    tabs_[i]->addEventListener(stage::PointerEvent::CLICK, {this, [this, i] { switchTo(i); }});
  }
  // The start index may be too high for this list: 3 with only two groups becomes 0. The corrected
  // index is stored too.
  switchTo(index_ < groups ? index_ : 0);
}

void SpellingNodeLaunchView::createTitle(const std::string& title, double fontSize,
                                         const stage::Point& place) {
  const auto text = stage::make<common::FteTextComponent>(0, 0, false, 1);
  text->setAutoTruncate(true);
  text->createTextFromString(title, {.fontSize = fontSize,
                                     .maxWidth = TITLE_WIDTH,
                                     .fontName = common::FontConsts::CFF_GOTHAM,
                                     .fontColor = 0xFFFFFF});
  text->setPosition(translatePoint(place.x, place.y, false));
  addComponent(text);
}

void SpellingNodeLaunchView::switchTo(int index) {
  // Kept in the shared record as well, where it outlives this popup.
  index_ = FreeLearningMenuVO::getInstance().spellingPopupNodeIndex = index;
  showGroup(index);
}

// Works with any number of panes, also none, as in the call from buildViewTemplate().
void SpellingNodeLaunchView::showGroup(int index) {
  for (int i = 0; i < GROUPS; ++i) tabs_[i]->overrideCurAnimFrame(i == index ? SELECTED : NORMAL);
  for (int i = 0; i < static_cast<int>(scrollPaneAr_.size()); ++i) scrollPaneAr_[i]->setVisible(i == index);
}

}  // namespace launcher
