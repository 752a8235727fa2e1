#include "launcher/menu/mainmenu/MainMenuNodeScrollPaneComponent.h"

#include "common/frame/ModuleTable.h"
#include "common/records/UserVO.h"
#include "common/tools/consts/QMRequestConsts.h"
#include "launcher/App1LauncherFacade.h"
#include "launcher/menu/ArcadeGame.h"
#include "launcher/menu/mainmenu/MainMenuShopBtnComponent.h"
#include "launcher/menu/mainmenu/YearLevelTiles.h"
#include "launcher/menu/nodes/Places.h"
#include "launcher/records/App1FeatureToggleConsts.h"
#include "launcher/records/App1LauncherVO.h"

namespace launcher {

using F = App1LauncherFacade;

namespace {

constexpr const char* NEW_FLAG = "MainMenuNodeScrollPaneComponent.NewFlag";
constexpr stage::Point NEW_FLAG_PLACE = {-2, -4.5};

constexpr double FIRST_TILE_X = 15;
constexpr double CURVE_COEFF = 35;
constexpr double SCALE_COEFF = 0.1;
// The tiles stand out above the scroll.
constexpr double MASK_Y = -20;
constexpr int DISPLAYABLE_COUNT = 2;

bool isBuilt(const char* loadNotification) {
  return common::ModuleTable::getInstance().findLoadedOn(loadNotification);
}

bool isBraintideOffered() {
  return App1LauncherVO::getInstance().isBraintideBtnAllowed() &&
         !common::QMRequestConsts::BT_AU_URI_SCHEME.empty();
}

template <class Node>
stage::Ref<NoDataMenuNode> makeNode(DataMenuNode* root) {
  return stage::make<Node>(root);
}

// A place of the app.
struct FixedTile {
  const char* sequence;
  bool (*isOffered)();
  stage::Ref<NoDataMenuNode> (*makeNode)(DataMenuNode* root);
  // Carries a flag.
  bool isNew = false;
};

constexpr FixedTile FIXED_TILES[] = {
    {"MainMenuNodeScrollPaneComponent.BtBtn", isBraintideOffered, makeNode<BTGameMenuNode>, true},
    {"MainMenuNodeScrollPaneComponent.CustomSpellingBtn",
     [] { return isBuilt(F::LOAD_CUSTOM_SPELLING_MODULE); }, makeNode<CustomSpellingNode>},
    {"MainMenuNodeScrollPaneComponent.ArcadeBtn", [] { return !ArcadeGame::built().empty(); },
     makeNode<ArcadeNode>},
    {"MainMenuNodeScrollPaneComponent.BooksBtn", [] { return isBuilt(F::LOAD_BOOKS_MODULE); },
     makeNode<BooksNode>},
};

}  // namespace

MainMenuNodeScrollPaneComponent::MainMenuNodeScrollPaneComponent(const stage::Ref<NoDataMenuNode>& root,
                                                                 common::SpriteRipper* spriteRipper,
                                                                 double maskWidth, double maskHeight,
                                                                 double margin)
    : NodeMenuView(root, spriteRipper),
      middle_(maskWidth / 2 * scaleAmount(), maskHeight / 2 * scaleAmount()),
      scrollPane_(stage::make<common::CurvedHorizontalGestureMenu>(
          maskWidth * scaleAmount(), maskHeight * scaleAmount(), margin * scaleAmount())) {}

void MainMenuNodeScrollPaneComponent::rip(common::SpriteRipper& spriteRipper) {
  for (const FixedTile& tile : FIXED_TILES) spriteRipper.ripMovieClip(art(tile.sequence), tile.sequence);
  spriteRipper.ripSprite(art(NEW_FLAG), NEW_FLAG);
}

void MainMenuNodeScrollPaneComponent::buildViewTemplate() {
  scrollPane_->setPadding({FIRST_TILE_X * scaleAmount(), 0});
  scrollPane_->setCurveCoeff(CURVE_COEFF * scaleAmount());
  scrollPane_->setScaleCoeff(SCALE_COEFF);
  scrollPane_->setMaskBitmapYPos(MASK_Y * scaleAmount());
  scrollPane_->isAnimated = true;
  addComponent(scrollPane_);
  createSpinner(middle_.x, middle_.y);
  node()->requestNodeMenuData();
}

void MainMenuNodeScrollPaneComponent::populateView() {
  if (App1FeatureToggleConsts::SHOW_SHOP_BTN && isBuilt(F::LOAD_SHOP_MODULE)) addShopTile();
  for (const FixedTile& tile : FIXED_TILES) {
    if (!tile.isOffered()) continue;
    const auto picture = addTile(tile.sequence, tile.makeNode(node()));
    if (tile.isNew) addNewFlag(*picture);
  }
  int index = 0;
  for (const auto& year : node()->childNodes())
    addTile(YearLevelTiles::sequenceOf(year->title(), index++), year);
  scrollPane_->overrideDisplayableCount(DISPLAYABLE_COUNT);
}

void MainMenuNodeScrollPaneComponent::addShopTile() {
  const auto tile = stage::make<MainMenuShopBtnComponent>();
  tile->setupShopBtnComponent(pictures(), common::UserVO::getInstance().id());
  scrollPane_->addItem(tile, makeNode<ShopNode>(node()));
}

stage::Ref<common::AnimatedSpriteComponent> MainMenuNodeScrollPaneComponent::addTile(
    const char* sequenceName, const stage::Ref<NoDataMenuNode>& node) {
  const auto tile = stage::make<common::AnimatedSpriteComponent>();
  tile->setupAnimatedSpriteComponent(pictures(), sequenceName);
  scrollPane_->addItem(tile, node);
  return tile;
}

void MainMenuNodeScrollPaneComponent::addNewFlag(common::QMComponent& tile) {
  const auto flag = stage::make<common::StaticSpriteComponent>();
  flag->setupStaticSpriteComponent(pictures(), NEW_FLAG,
                                   translatePoint(NEW_FLAG_PLACE.x, NEW_FLAG_PLACE.y, false));
  tile.addChild(flag);
}

}  // namespace launcher
