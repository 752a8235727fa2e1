#include "launcher/menu/MenuSprites.h"

#include "common/tools/consts/BookConsts.h"
#include "common/tools/consts/SpellingGameConsts.h"
#include "common/widgets/pictures/SpinnerComponent.h"
#include "launcher/menu/islands/ArcadeNodeMenuView.h"
#include "launcher/menu/islands/BookCategoriesNodeMenuView.h"
#include "launcher/menu/islands/SubjectNodeMenuView.h"
#include "launcher/menu/lists/CompreNodeMenuView.h"
#include "launcher/menu/lists/GrammarNodeMenuView.h"
#include "launcher/menu/lists/SpellingNodeMenuView.h"
#include "launcher/menu/mainmenu/GesturePrompt.h"
#include "launcher/menu/mainmenu/MainMenuNodeView.h"
#include "launcher/menu/nodes/Folders.h"
#include "launcher/menu/panes/NodeHorizontalScrollPaneComponent.h"
#include "launcher/menu/spellinglaunch/SpellingNodeLaunchView.h"
#include "launcher/menu/tiles/AnimatedProgressBar.h"
#include "launcher/menu/tiles/CompreExerciseNodeGraphic.h"
#include "launcher/menu/tiles/PaginationComponent.h"
#include "launcher/menu/tiles/SpellingFolderNodeGraphic.h"
#include "launcher/menu/tiles/TrophyComponent.h"
#include "stage/library/Library.h"

namespace launcher {

namespace {

// What several views share, or one shows that has no other pictures. The others rip their own.
constexpr const char* PICTURES[] = {
    PlanetComponent::PLANET_NAME,
    FloatingIslandMenuView::FLOATING_ISLAND_BACKGROUND,
    SpellingNodeMenuView::SPELLING_BACKGROUND_NAME,
    CompreNodeMenuView::COMPRE_BACKGROUND,
    GrammarNodeMenuView::GRAMMAR_BACKGROUND,
    GrammarNodeMenuView::WRITING_BACKGROUND,
    AnimatedProgressBar::LARGE_BAR,
    AnimatedProgressBar::LARGE_BAR_BG,
    AnimatedProgressBar::SMALL_BAR,
    AnimatedProgressBar::SMALL_BAR_BG,
};

constexpr const char* CLIPS[] = {
    SpellingNodeMenuView::SPELLING_TITLE_PANEL,
    SpellingNodeMenuView::SPELLING_TITLE_TEXT,
    SpellingFolderNodeGraphic::SPELLING_LIST_POPUP_BTN_NAME,
    NodeHorizontalScrollPaneComponent::VIEW_ALL_PANEL_NAME,
    PaginationComponent::PAGINATION_GRAPHIC_NAME,
    QuartzExerciseNodeGraphic::LOADING_PANEL,
    CompreExerciseNodeGraphic::COMPRE_MISSING_THUMB,
    GrammarNodeMenuView::GRAMMAR_THUMB,
    GrammarNodeMenuView::WRITING_THUMB,
    TrophyComponent::TROPHY_NAME,
};

constexpr double HAND_SCALE = 0.8;

// What the next step of the student surely shows, as the first part of its pictures' names.
std::vector<std::string_view> picturesBehind(const NoDataMenuNode& node) {
  if (node.isRoot()) return {FloatingIslandMenuView::FLOATING_ISLAND_BACKGROUND, "SubjectNodeMenuView."};
  if (!dynamic_cast<const SpellingFolderNode*>(&node)) return {};
  std::vector<std::string_view> names;
  for (const auto& game : common::SpellingGameConsts::gameObjsAr) names.push_back(game.spriteName);
  names.push_back("SpellingNodeLaunchView.");
  return names;
}

}  // namespace

void MenuSprites::rip(common::SpriteRipper& spriteRipper) {
  stage::Library& library = stage::Library::instance();
  for (const char* name : PICTURES) spriteRipper.ripSprite(library.find(name), name);
  for (const char* name : CLIPS) spriteRipper.ripMovieClip(library.find(name), name);
  for (const auto& game : common::SpellingGameConsts::gameObjsAr)
    spriteRipper.ripMovieClip(library.find(game.spriteName), game.spriteName);
  for (const char* category : common::BookConsts::CATEGORIES)
    for (const std::string& clip : BookCategoriesNodeMenuView::clipsOf(category))
      spriteRipper.ripMovieClip(library.find(clip), BookCategoriesNodeMenuView::ASSET_ID + clip);
  for (const auto ripOwn : {MainMenuNodeView::rip, SubjectNodeMenuView::rip, ArcadeNodeMenuView::rip,
                            SpellingNodeLaunchView::rip})
    ripOwn(spriteRipper);
  const char* panel = SpellingFolderNodeGraphic::SPELLING_FOLDER_PANEL_NAME;
  spriteRipper.ripButton(library.find(panel), panel);
  const char* hand = GesturePrompt::HAND_ANIMATION_NAME;
  spriteRipper.ripMovieClip(library.find(hand), hand, HAND_SCALE, HAND_SCALE);
  spriteRipper.ripMovieClip(library.find("SpinnerBlackAsset"), common::SpinnerComponent::SPINNER_DEFAULT);
}

void MenuSprites::drawAhead(common::SpriteRipper& spriteRipper, const NoDataMenuNode& node) {
  for (const std::string_view names : picturesBehind(node))
    if (spriteRipper.drawAhead(names)) return;
}

}  // namespace launcher
