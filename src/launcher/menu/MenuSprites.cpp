#include "launcher/menu/MenuSprites.h"

#include "common/tools/consts/BookConsts.h"
#include "common/tools/consts/SpellingGameConsts.h"
#include "common/widgets/pictures/SpinnerComponent.h"
#include "launcher/menu/islands/BookCategoriesNodeMenuView.h"
#include "launcher/menu/mainmenu/YearLevelTiles.h"
#include "launcher/menu/nodes/Folders.h"
#include "stage/library/Library.h"

namespace launcher {

namespace {

constexpr const char* BUTTONS[] = {
    "SpellingFolderPanelName",
    "MainMenuNodeView.TasksButtonName",
};

constexpr const char* PICTURES[] = {
    "PlanetName",
    "MainMenuNodeView.BackgroundName",
    "MainMenuNodeView.ScrollMiddleCloudName",
    "MainMenuNodeScrollPaneComponent.NewFlag",
    "FloatingIslandMenuViewSubjectNodeBackgroundName",
    "SpellingBackgroundName",
    "AnimatedProgressBar.LargeBar",
    "AnimatedProgressBar.LargeBarBG",
    "AnimatedProgressBar.SmallBar",
    "AnimatedProgressBar.SmallBarBG",
    "CompreNodeMenuView.CompreBackground",
    "GrammarNodeMenuView.GrammarBackground",
    "GrammarNodeMenuView.WritingBackground",
    "SpellingNodeLaunchView.SpellingLaunchBackgroundName",
};

constexpr const char* CLIPS[] = {
    "MainMenuNodeView.YearLevelScrollBacking",
    "MainMenuNodeView.YearLevelScrollLeftName",
    "MainMenuNodeView.YearLevelScrollRightName",
    "MainMenuNodeView.TasksPopupIconName",
    "MainMenuNodeScrollPaneComponent.ArcadeBtn",
    "MainMenuNodeScrollPaneComponent.BooksBtn",
    "MainMenuNodeScrollPaneComponent.CustomSpellingBtn",
    "MainMenuNodeScrollPaneComponent.BtBtn",
    "SubjectNodeMenuView.SpellingIsland",
    "SubjectNodeMenuView.SpellingLabel",
    "SubjectNodeMenuView.CompreIsland",
    "SubjectNodeMenuView.CompreLabel",
    "SubjectNodeMenuView.GlimmerlexIsland",
    "SubjectNodeMenuView.GlimmerlexLabel",
    "SubjectNodeMenuView.GrammarIsland",
    "SubjectNodeMenuView.GrammarLabel",
    "SubjectNodeMenuView.WritingIsland",
    "SubjectNodeMenuView.WritingLabel",
    "ArcadeNodeMenuView.SheepBounceIsland",
    "ArcadeNodeMenuView.SheepBounceLabel",
    "ArcadeNodeMenuView.PenpenIsland",
    "ArcadeNodeMenuView.PenpenLabel",
    "ArcadeNodeMenuView.BlockStackIsland",
    "ArcadeNodeMenuView.BlockStackLabel",
    "ArcadeNodeMenuView.TurtleKnockIsland",
    "ArcadeNodeMenuView.TurtleKnockLabel",
    "SpellingTitlePanelName",
    "SpellingTitleTextName",
    "SpellingListPopupBtnName",
    "ViewAllPanelName",
    "PaginationGraphicName",
    "SubjectNodeMenuView.LoadingPanel",
    "CompreNodeMenuView.CompreMissingThumb",
    "GrammarNodeMenuView.GrammarThumb",
    "GrammarNodeMenuView.WritingThumb",
    "TrophyComponent.TrophyName",
    "SpellingNodeLaunchView.SpellingAlphaBtnName",
    "SpellingNodeLaunchView.SpellingWordBtnName",
    "SpellingNodeLaunchView.SpellingSpellBtnName",
    "SpellingNodeLaunchView.SpellingMiscBtnName",
    "SpellingNodeLaunchView.SpellingCloseBtnName",
};

constexpr double HAND_SCALE = 0.8;

// What the next step of the student surely shows, as the first part of its pictures' names.
std::vector<std::string_view> picturesBehind(const NoDataMenuNode& node) {
  if (node.isRoot()) return {"FloatingIslandMenuViewSubjectNodeBackgroundName", "SubjectNodeMenuView."};
  if (!dynamic_cast<const SpellingFolderNode*>(&node)) return {};
  std::vector<std::string_view> names;
  for (const auto& game : common::SpellingGameConsts::gameObjsAr) names.push_back(game.spriteName);
  names.push_back("SpellingNodeLaunchView.");
  return names;
}

}  // namespace

void MenuSprites::rip(common::SpriteRipper& spriteRipper) {
  stage::Library& library = stage::Library::instance();
  for (const char* name : BUTTONS) spriteRipper.ripButton(library.find(name), name);
  for (const char* name : PICTURES) spriteRipper.ripSprite(library.find(name), name);
  for (const char* name : CLIPS) spriteRipper.ripMovieClip(library.find(name), name);
  for (const auto& game : common::SpellingGameConsts::gameObjsAr)
    spriteRipper.ripMovieClip(library.find(game.spriteName), game.spriteName);
  for (const char* category : common::BookConsts::CATEGORIES)
    for (const std::string& clip : BookCategoriesNodeMenuView::clipsOf(category))
      spriteRipper.ripMovieClip(library.find(clip), BookCategoriesNodeMenuView::ASSET_ID + clip);
  YearLevelTiles::rip(spriteRipper);
  spriteRipper.ripMovieClip(library.find("HandAnimationName"), "HandAnimationName", HAND_SCALE, HAND_SCALE);
  spriteRipper.ripMovieClip(library.find("SpinnerBlackAsset"), common::SpinnerComponent::SPINNER_DEFAULT);
}

void MenuSprites::drawAhead(common::SpriteRipper& spriteRipper, const NoDataMenuNode& node) {
  for (const std::string_view names : picturesBehind(node))
    if (spriteRipper.drawAhead(names)) return;
}

}  // namespace launcher
