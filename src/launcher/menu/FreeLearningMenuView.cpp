#include "launcher/menu/FreeLearningMenuView.h"

#include "common/records/FlashVarsVO.h"
#include "common/tools/QMTracker.h"
#include "common/widgets/SecondTap.h"
#include "launcher/menu/MenuSprites.h"
#include "launcher/menu/islands/ArcadeNodeMenuView.h"
#include "launcher/menu/islands/BookCategoriesNodeMenuView.h"
#include "launcher/menu/islands/SubjectNodeMenuView.h"
#include "launcher/menu/lists/CompreNodeMenuView.h"
#include "launcher/menu/lists/GrammarNodeMenuView.h"
#include "launcher/menu/lists/SpellingNodeMenuView.h"
#include "launcher/menu/lists/SpellingNodeViewAllMenuView.h"
#include "launcher/menu/mainmenu/MainMenuNodeView.h"
#include "launcher/menu/nodes/Folders.h"
#include "launcher/menu/nodes/Places.h"
#include "launcher/menu/spellinglaunch/SpellingNodeLaunchView.h"
#include "launcher/records/App1LauncherVO.h"
#include "launcher/records/MenuTrackEvent.h"

namespace launcher {

using common::GestureMenu;

namespace {

constexpr stage::Point HAND = {460, 520};

bool isShownAsGrid(const NoDataMenuNode& node) {
  return FreeLearningMenuVO::getInstance().viewAll && dynamic_cast<const SpellingFolderNode*>(&node);
}

struct ViewOfNode {
  bool (*shows)(const NoDataMenuNode& node);
  stage::Ref<NodeMenuView> (*make)(const stage::Ref<NoDataMenuNode>& node,
                                   common::SpriteRipper* spriteRipper);
};

template <class Node>
bool isA(const NoDataMenuNode& node) {
  return dynamic_cast<const Node*>(&node);
}

template <class View>
stage::Ref<NodeMenuView> makeView(const stage::Ref<NoDataMenuNode>& node,
                                  common::SpriteRipper* spriteRipper) {
  return stage::make<View>(node, spriteRipper);
}

// The first that fits.
constexpr ViewOfNode VIEWS[] = {
    {isA<SubjectMenuNode>, makeView<SubjectNodeMenuView>},
    {isShownAsGrid, makeView<SpellingNodeViewAllMenuView>},
    {isA<SpellingFolderNode>, makeView<SpellingNodeMenuView>},
    {isA<CompreFolderNode>, makeView<CompreNodeMenuView>},
    {isA<GrammarFolderNode>, makeView<GrammarNodeMenuView>},
    {isA<ArcadeNode>, makeView<ArcadeNodeMenuView>},
    {isA<BooksNode>, makeView<BookCategoriesNodeMenuView>},
    {[](const NoDataMenuNode&) { return true; }, makeView<MainMenuNodeView>},
};

// Only the tiles of the main menu are counted here.
void sendMenuTrackingEvent(const stage::Value& selection) {
  if (!selection.get("menu").as<common::CurvedHorizontalGestureMenu>()) return;
  const stage::Value& tag = selection.get("tag");
  std::string place;
  if (const auto* year = tag.as<SubjectMenuNode>()) place = year->title() + " Menu";
  if (tag.as<ArcadeNode>()) place = MenuTrackEvent::ARCADE_MENU;
  if (tag.as<BooksNode>()) place = MenuTrackEvent::STORIES_MENU;
  if (!place.empty()) common::QMTracker::trackEvent(MenuTrackEvent(MenuTrackEvent::ACTION_NAVIGATE, place));
}

}  // namespace

void FreeLearningMenuView::setupMe() {
  restrictRoot();
  MenuSprites::rip(*spriteRipper);
  nodeViewLayer_ = stage::make<stage::Container>();
  const stage::Point origin = translatePoint(0, 0);
  nodeViewLayer_->setPlace(origin.x, origin.y);
  addChild(nodeViewLayer_);
  createHandPrompt();

  displayNode();
  if (record().spellingPopupNode)
    openSpellingPopup(record().spellingPopupNode, record().spellingPopupNodeIndex);
  addEventListener(GestureMenu::EVENT_ITEM_SELECTED, this, &FreeLearningMenuView::onItemSelected);
  enable();
}

void FreeLearningMenuView::restrictRoot() {
  std::vector<std::string> ids;
  for (const stage::Value& subject : App1LauncherVO::getInstance().studentSubjects().items())
    ids.push_back(subject.get("id").toText());
  record().rootNode()->restrictNodes(ids);
}

void FreeLearningMenuView::createHandPrompt() {
  handAnimation_ = stage::make<GesturePrompt>();
  handAnimation_->setupGesturePrompt(spriteRipper, GesturePrompt::HAND_ANIMATION_NAME,
                                     translatePoint(HAND.x, HAND.y));
  addComponent(handAnimation_);
  addEventListener(MainMenuNodeView::EVENT_INACTIVITY, handAnimation_.get(),
                   &GesturePrompt::runHandAnimation);
  addEventListener(MainMenuNodeView::EVENT_ACTIVITY, handAnimation_.get(), &GesturePrompt::stopHandAnimation);
}

// They come with those of its neighbours, for which nobody has asked when the menu was opened below them.
void FreeLearningMenuView::requestOwnScoresOfNode() {
  DataMenuNode* parent = record().curNode->parent();
  if (!parent->isRoot() && !parent->isPopulated()) parent->requestNodeMenuData();
}

void FreeLearningMenuView::displayNode() {
  requestOwnScoresOfNode();
  const stage::Ref<NoDataMenuNode> node = record().curNode;
  if (auto* dataNode = dynamic_cast<DataMenuNode*>(node.get())) dataNode->requestNodeMenuData();
  clearSingleComponent(curNodeView_, true);
  for (const ViewOfNode& view : VIEWS) {
    if (!view.shows(*node)) continue;
    curNodeView_ = view.make(node, spriteRipper);
    break;
  }
  nodeViewLayer_->addChild(curNodeView_);
  componentsAr.push_back(curNodeView_);
}

void FreeLearningMenuView::switchNodeView(const stage::Ref<NoDataMenuNode>& node, bool viewAll) {
  record().viewAll = viewAll;
  nextNode_ = node;
  curNodeView_->addEventListener(NodeMenuView::MENU_NODE_VIEW_CLOSE_VIEW, this,
                                 &FreeLearningMenuView::onNodeViewDestroyed);
  curNodeView_->closeView();
}

void FreeLearningMenuView::onNodeViewDestroyed() {
  record().curNode = std::exchange(nextNode_, nullptr);
  displayNode();
}

void FreeLearningMenuView::onItemSelected(const common::CustomEvent& event) {
  common::SecondTap::ignore(stage());
  const stage::Value& selection = event.eventBody();
  const stage::Value& tag = selection.get("tag");
  sendMenuTrackingEvent(selection);
  if (tag.as<CustomSpellingNode>()) return sendEvent(LOAD_CUSTOM_SPELLING);
  if (tag.as<BTGameMenuNode>()) return sendEvent(BRAINTIDE_GAME_CLICKED);
  if (tag.as<ShopNode>()) return sendEvent(SHOP_BTN_CLICKED);
  if (const auto* app = tag.as<GlimmerlexSpecialMenuNode>())
    return sendCustomEvent(GLIMMERLEX_BTN_CLICKED, app->yearTitle);
  if (tag.as<ExerciseNode>()) return sendCustomEvent(LAUNCH_EXERCISE, tag);
  if (const auto* all = tag.as<ViewAllNode>()) return switchNodeView(all->node, true);
  if (auto* node = tag.as<NoDataMenuNode>()) selectNode(node, selection.get("index").toInteger());
}

void FreeLearningMenuView::selectNode(const stage::Ref<NoDataMenuNode>& node, int index) {
  auto* list = dynamic_cast<SpellingListFolderNode*>(node.get());
  if (!list) return switchNodeView(node);
  // A group of games opens the popup of its list.
  if (auto* parent = dynamic_cast<SpellingListFolderNode*>(node->parent()))
    return openSpellingPopup(parent, index);
  openSpellingPopup(list, 0);
}

void FreeLearningMenuView::openSpellingPopup(const stage::Ref<SpellingListFolderNode>& list, int index) {
  clearSingleComponent(spellingLaunchPopup_, true);
  record().spellingPopupNode = list;
  record().spellingPopupNodeIndex = index;
  list->requestNodeMenuData();
  spellingLaunchPopup_ = stage::make<SpellingNodeLaunchView>(list, spriteRipper, index);
  spellingLaunchPopup_->addEventListener(SpellingNodeLaunchView::QUIT_SPELLING_LAUNCH_POPUP, this,
                                         &FreeLearningMenuView::onQuitSpellingLaunchPopup);
  nodeViewLayer_->addChild(spellingLaunchPopup_);
  componentsAr.push_back(spellingLaunchPopup_);
}

void FreeLearningMenuView::viewEnterFrameLoop(stage::Event& event) {
  if (++frames_ % 2 == 0) MenuSprites::drawAhead(*spriteRipper, *record().curNode);
  QMView::viewEnterFrameLoop(event);
}

void FreeLearningMenuView::onQuitSpellingLaunchPopup() {
  common::SecondTap::ignore(stage());
  record().spellingPopupNode = nullptr;
  record().spellingPopupNodeIndex = 0;
  clearSingleComponent(std::exchange(spellingLaunchPopup_, nullptr), true);
}

void FreeLearningMenuView::showSpellingListPopupView(common::MenuSpellingListObject* list) {
  clearSpellingListPopupView();
  spellingListPopupView_ = stage::make<common::MenuSpellingWordListPopupView>(list);
  spellingListPopupView_->setFlashVarsVO(*flashVarsVO);
  spellingListPopupView_->addEventListener(common::MenuSpellingWordListPopupView::SPELLING_LIST_CLOSED, this,
                                           &FreeLearningMenuView::clearSpellingListPopupView);
  addChild(spellingListPopupView_);
  spellingListPopupView_->setupMe();
}

void FreeLearningMenuView::clearSpellingListPopupView() {
  const auto popup = std::exchange(spellingListPopupView_, nullptr);
  if (!popup) return;
  popup->clearViewData();
  removeChild(popup);
}

void FreeLearningMenuView::onMenuBackBtn() {
  if (spellingListPopupView_) return spellingListPopupView_->closePopupFromOutside();
  if (spellingLaunchPopup_) return onQuitSpellingLaunchPopup();
  if (isInRootMenu()) return;
  // What closes just now opens again.
  if (nextNode_) {
    nextNode_ = record().curNode;
    return;
  }
  // A list also shows what is in its folders, so that a deeper one was opened from the folder above its
  // parent.
  DataMenuNode* parent = record().curNode->parent();
  const bool isOneStep = isShownAsGrid(*record().curNode) || parent->isRoot() || parent->parent()->isRoot();
  switchNodeView(isOneStep ? parent : parent->parent());
}

void FreeLearningMenuView::clearViewData() {
  clearSpellingListPopupView();
  QMView::clearViewData();
  spellingLaunchPopup_ = nullptr;
  curNodeView_ = nullptr;
  nextNode_ = nullptr;
  handAnimation_ = nullptr;
  nodeViewLayer_ = nullptr;
}

}  // namespace launcher
